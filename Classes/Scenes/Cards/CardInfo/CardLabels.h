#pragma once
#include "engine/draw/label.h"

// Helpers for the card's blocks, in which texts and pictures follow one another in lines.

template <class T>
T* putLeft(Node& on, const Ref<T>& thing, float x, float y, int tag = -1) {
  thing->setAnchor(0, 0.5f);
  return on.add(thing, Vec{x, y}, 0, tag);
}

inline constexpr Color kCardOrange{255, 156, 0}, kCardGreen{21, 181, 36};
