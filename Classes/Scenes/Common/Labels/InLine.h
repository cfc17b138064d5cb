#pragma once
#include "engine/draw/label.h"

// Functions that add texts, and nodes that follow each other in a line:
//   addText(board, team.getName(), {320, 120}, {.size = 24, .anchor = 0.5f});
//   const Node* caption = addText(board, "Lv1", {20, 80});
//   addFromLeft(board, make<Sprite>("arrow.png"), behind(*caption, 3));

// Adds a node whose position is at half its height, and at the share "anchorX" of its width.
template <class T>
T* addAnchored(Node& on, const Ref<T>& node, Vec place, float anchorX) {
  node->setAnchor(anchorX, 0.5f);
  return on.add(node, place);
}

template <class T>
T* addFromLeft(Node& on, const Ref<T>& node, Vec place) {
  return addAnchored(on, node, place, 0);
}

struct TextLook {
  float size = 20;
  Color color = colors::white;
  float anchor = 0;  // the position is the text's left end (0), its middle (0.5) or its right end (1)
};
template <class T = Label>  // T: Label or TextView
T* addText(Node& on, const std::string& text, Vec place, const TextLook& look = {}) {
  return addAnchored(on, make<T>(text, look.size, look.color), place, look.anchor);
}

// These functions need nodes whose position is their left end.
inline float rightOf(const Node& node) { return node.position().x + node.width(); }
inline Vec behind(const Node& node, float gap = 0) { return node.position() + Vec{node.width() + gap, 0}; }
inline void putBehind(Node& second, const Node& first, float gap = 0) { second.setX(rightOf(first) + gap); }
