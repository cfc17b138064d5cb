#pragma once

struct lua_State;

// Makes these functions available to scripts, so that they can build scenes:
//   local scene = newScene()
//   scene:picture("bkg010.jpg", 320, 480)
//   local score = scene:text("0 : 0", 320, 700, 40)   score:setText("1 : 0")
//   scene:digits("1", "score001.png", 75, 52, 51, 78, "/")   -- picture, position, size of a cell, first character
//   scene:button("jieshu000", 518, 75, function() ... end)
//   scene:after(2, function() ... end)                 -- seconds
//   node:moveTo(x, y, seconds)   node:scaleTo(1.5, seconds)   node:fadeTo(opacity, seconds)
//   node:setColor(255, 208, 97)   node:stretch(width, height)   node:remove()
//   scene:add(node, x, y, z)                           -- a node that a C++ function has returned
//   pushScene(scene)                                   -- windowHeight(), parseJson(text)
namespace script {
void offerScenes(lua_State* state);
}
