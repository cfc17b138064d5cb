#pragma once
#include "Util/Helpers/LayoutHelp.h"
#include "engine/draw/sprite.h"

// Height of a screen's own buttons on the back bar.
inline float barButtonY() { return LayoutHelp::getInstance()->getOffsetBottom() + 32; }

// Height of the line just above the back bar. It usually has a balance on the left and a count on the right, often on a
// dark strip.
//   addBarStrip(*this);
//   diamonds_ = add(make<LabelCoin>("0", 20.0f, Currency::Diamond), 10, barLineY());
//   left_ = addAnchored(*this, make<Label>("", 20.0f), {630, barLineY()}, 1);
inline float barLineY() { return LayoutHelp::getInstance()->getOffsetBottom() + 95; }
inline Sprite* addBarStrip(Node& screen, int z = 0) {
  return screen.add(make<Sprite>("pc_mask.png"), Vec{screen.width() / 2, barLineY()}, z);
}
