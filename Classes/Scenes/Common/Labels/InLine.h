#pragma once
#include "engine/draw/label.h"

// For texts, and for things that follow each other in a line:
//   addText(board, team.getName(), {320, 120}, {.size = 24, .anchor = 0.5f});
//   const Node* caption = addText(board, "Lv1", {20, 80});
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

struct TextLook {
  float size = 20;
  Color color = colors::white;
  float anchor = 0;  // 0: the text begins at the place; 0.5: this is its middle; 1: it ends there
};
template <class T = Label>  // or TextView
T* addText(Node& on, const std::string& text, Vec place, const TextLook& look = {}) {
  return addAnchored(on, make<T>(text, look.size, look.color), place, look.anchor);
}

// These are for nodes that were put by their left side.
inline float rightOf(const Node& node) { return node.position().x + node.width(); }
inline Vec behind(const Node& node, float gap = 0) { return node.position() + Vec{node.width() + gap, 0}; }
inline void putBehind(Node& second, const Node& first, float gap = 0) { second.setX(rightOf(first) + gap); }
