#pragma once
#include "engine/scene/node.h"

// For things that follow each other in a line:
//   const Node* caption = addFromLeft(board, make<Label>("Lv1"), {20, 80});
//   addFromLeft(board, make<Sprite>("arrow.png"), behind(*caption, 3));

// The place lies at half its height, and at that share of its width.
template <class T>
T* addAnchored(Node& on, const Ref<T>& node, Vec place, float anchorX) {
  node->setAnchor(anchorX, 0.5f);
  return on.add(node, place);
}

template <class T>
T* addFromLeft(Node& on, const Ref<T>& node, Vec place) {
  return addAnchored(on, node, place, 0);
}

// These are for nodes that were put by their left side.
inline float rightOf(const Node& node) { return node.position().x + node.width(); }
inline Vec behind(const Node& node, float gap = 0) { return node.position() + Vec{node.width() + gap, 0}; }
inline void putBehind(Node& second, const Node& first, float gap = 0) { second.setX(rightOf(first) + gap); }
