#pragma once
#include "engine/scene/layer.h"

// The scenes that the core brings up by itself. The features that own them put them here.
struct ScreenHooks {
  Ref<Scene> (*first)() = nullptr;                         // at launch
  Ref<Scene> (*login)() = nullptr;                         // with the choice of servers; after a logout
  Ref<Scene> (*cover)(int type) = nullptr;                 // the store channel's login
  Ref<Scene> (*home)() = nullptr;                          // after a login
  bool (*firstMatch)(Node* screen) = nullptr;              // a new team's, in place of the running scene
  bool (*layOver)(Layer& pop) = nullptr;                   // what is shown; false: it is no pop
  bool (*belongsToScreen)(const Node& onScene) = nullptr;  // pops do: they leave and come back with what they lie over
  void (*startScripts)() = nullptr;                        // of the matches, once their newest version is there
};
inline ScreenHooks screenHooks;
