#pragma once
#include "engine/scene/layer.h"

// Functions that create or show screens, for code that may not include the headers of these screens. The features that
// own the screens set them when the program starts.
struct ScreenHooks {
  Ref<Scene> (*first)() = nullptr;             // the first scene after launch
  Ref<Scene> (*login)() = nullptr;             // the login with the choice of servers; also after a logout
  Ref<Scene> (*cover)(int type) = nullptr;     // the login with an app store's account; 0: starts the store's SDK first
  Ref<Scene> (*home)() = nullptr;              // after the login
  bool (*firstMatch)(Node* screen) = nullptr;  // starts a new team's first match, in place of the running scene
  bool (*layOver)(Layer& pop) = nullptr;       // shows the layer if it is a pop; otherwise returns false
  // Whether a node is hidden and shown again with the screen below it: true for pops, unless they close by themselves.
  bool (*belongsToScreen)(const Node& onScene) = nullptr;
  void (*startScripts)() = nullptr;  // starts the scripts of the matches; called when the script files are up to date
};
inline ScreenHooks screenHooks;
