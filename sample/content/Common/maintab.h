#pragma once
#include "Control/Doors.h"
#include "engine/draw/sprite.h"

// A main tab over the background that the home scene gives it.
inline Ref<Scene> mainTab(const char* door, const char* ground, int argument = 0) {
  auto scene = make<Scene>();
  scene->add(make<Sprite>(ground), scene->size().middle());
  scene->add(makeScreen(door, argument));
  return scene;
}
