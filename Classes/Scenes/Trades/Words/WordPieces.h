#pragma once
#include "Data/Records/GoodsVo.h"
#include "engine/draw/sprite.h"
#include "engine/ui/scroll.h"

// What the screens of the words share.

inline std::string quoted(const std::string& word) { return '"' + word + '"'; }
std::string wordName(int id);  // quoted

// A card with a word on it, and how many there are.
Ref<Sprite> wordCard(const GoodsVo& word);

// The usual pictures of the boards that the word pops are built of.
void loadWordBoards(Widget& layout, const char* board, const char* inner, const char* title);

// The arrows beside pages: none where there is nothing to turn to.
void showPageArrows(Widget& left, Widget& right, const PageView& pages);
