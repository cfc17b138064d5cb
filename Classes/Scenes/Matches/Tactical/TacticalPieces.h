#pragma once
#include "Scenes/Common/Boards/Frame.h"
#include "engine/ui/widgets.h"

// For the pops of the campaign's maps: the board that all their layouts have, and the button that leads the hero to a
// block.

inline void showGoThere(Button& button) {
  button.load("ta_qianwang_1t.png", "ta_qianwang_2t.png", "ta_qianwang_3t.png");
}

inline void dressBoard(Widget& root) {
  root.get<ImageView>("img_bg1")->load("awaed_pop1.png");
  root.get<ImageView>("img_bg2")->load("awaed_popTitle.png");
}

// The well between the board and what the layout shows on it.
inline void addWell(Widget& root) {
  for (const char* board : {"img_bg1", "img_bg2"}) root.get(board)->setZ(-2);
  root.add(makeFrame({530, 423}, "awaed_pop2.png"), Vec{320, 351}, -1);
}
