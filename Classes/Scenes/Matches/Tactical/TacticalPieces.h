#pragma once
#include "Scenes/Common/Boards/Frame.h"
#include "engine/ui/widgets.h"

// Helpers for the pops of the campaign's maps: the board of their layouts, and the button that sends the hero to a
// block.

inline void showGoThere(Button& button) {
  button.load("ta_qianwang_1t.png", "ta_qianwang_2t.png", "ta_qianwang_3t.png");
}

inline void dressBoard(Widget& root) {
  root.get<ImageView>("img_bg1")->load("awaed_pop1.png");
  root.get<ImageView>("img_bg2")->load("awaed_popTitle.png");
}

// Adds the frame between the board and the layout's contents.
inline void addWell(Widget& root) {
  for (const char* board : {"img_bg1", "img_bg2"}) root.get(board)->setZ(-2);
  root.add(makeFrame({530, 423}, "awaed_pop2.png"), Vec{320, 351}, -1);
}
