#pragma once
#include "Control/Doors.h"
#include "engine/draw/sprite.h"

inline Ref<Scene> overGround(const char* ground, const Ref<Node>& screen) {
  auto scene = make<Scene>();
  scene->add(make<Sprite>(ground), scene->size().middle());
  scene->add(screen);
  return scene;
}

// A main tab over the background that the home scene gives it.
inline Ref<Scene> mainTab(const char* door, const char* ground, int argument = 0) {
  return overGround(ground, makeScreen(door, argument));
}
