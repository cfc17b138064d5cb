#pragma once
#include "engine/scene/node.h"

// For things that follow each other in a line:
//   const Node* caption = addFromLeft(board, make<Label>("Lv1"), {20, 80});
//   addFromLeft(board, make<Sprite>("arrow.png"), behind(*caption, 3));

// With the middle of its left side at the place.
template <class T>
T* addFromLeft(Node& on, const Ref<T>& node, Vec place) {
  node->setAnchor(0, 0.5f);
  return on.add(node, place);
}

inline Vec behind(const Node& node, float gap = 0) { return node.position() + Vec{node.width() + gap, 0}; }
