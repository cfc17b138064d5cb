#pragma once
#include "Data/Records/GoodsVo.h"
#include "engine/draw/sprite.h"
#include "engine/ui/scroll.h"

class Pop;

// What the screens of the words share.

inline std::string quoted(const std::string& word) { return '"' + word + '"'; }
std::string wordName(int id);  // quoted

// A card with a word on it, and how many there are.
Ref<Sprite> wordCard(const GoodsVo& word);

// The usual pictures of the boards that the layouts of word pops consist of, and the button that closes the pop.
struct WordPopParts {
  const char *board = "image1", *inner = "image3", *title = "image4", *close = "closeBtn";
};
void dressWordPop(Pop& pop, Widget& layout, const WordPopParts& parts = {});

// The arrows beside pages: none where there is nothing to turn to.
void showPageArrows(Widget& left, Widget& right, const PageView& pages);
