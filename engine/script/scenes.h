#pragma once

struct lua_State;

// Lets scripts put up scenes:
//   local scene = newScene()
//   scene:picture("bkg010.jpg", 320, 480)
//   local score = scene:text("0 : 0", 320, 700, 40)   score:setText("1 : 0")
//   scene:digits("1", "score001.png", 75, 52, 51, 78, "/")   -- the strip, its cells' size, what the first one shows
//   scene:button("jieshu000", 518, 75, function() ... end)
//   scene:after(2, function() ... end)                 -- seconds
//   node:moveTo(x, y, seconds)   node:scaleTo(1.5, seconds)   node:fadeTo(opacity, seconds)
//   node:setColor(255, 208, 97)   node:stretch(width, height)   node:remove()
//   scene:add(node, x, y, z)                           -- what a native function has made
//   pushScene(scene)                                   -- windowHeight(), parseJson(text)
namespace script {
void offerScenes(lua_State* state);
}
