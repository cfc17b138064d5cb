#pragma once
#include "Data/Records/GoodsVo.h"
#include "engine/draw/sprite.h"
#include "engine/ui/scroll.h"

class Pop;

// Helpers that the screens of the words share.

inline std::string quoted(const std::string& word) { return '"' + word + '"'; }
std::string wordName(int id);  // in quotation marks

// Returns a card that shows a word and its number.
Ref<Sprite> wordCard(const GoodsVo& word);

// Names of the parts in a layout of a word pop. dressWordPop() gives the boards their usual pictures, and lets the
// button close the pop.
struct WordPopParts {
  const char *board = "image1", *inner = "image3", *title = "image4", *close = "closeBtn";
};
void dressWordPop(Pop& pop, Widget& layout, const WordPopParts& parts = {});

// Shows the arrows beside pages, each only if there is a page in its direction.
void showPageArrows(Widget& left, Widget& right, const PageView& pages);
