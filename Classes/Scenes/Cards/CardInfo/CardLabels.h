#pragma once
#include "engine/draw/label.h"

// The card's blocks are lines of things that follow one another.

template <class T>
T* putLeft(Node& on, const Ref<T>& thing, float x, float y, int tag = -1) {
  thing->setAnchor(0, 0.5f);
  return on.add(thing, Vec{x, y}, 0, tag);
}

inline constexpr Color kCardOrange{255, 156, 0}, kCardGreen{21, 181, 36};
