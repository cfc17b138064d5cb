/*
 * Asks whether to restore morale once, always or not at all. Two of the three buttons share
 * okBtnCallback(), which tells them apart by tag.
 */
#include "Scenes/Matches/Tactical/TacticalBuyMoralePop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/Fit.h"

bool TacticalBuyMoralePop::init() {
  setUp({.board = ""});
  // The inner rectangle leaves borders of 35 on each side (372 - 35 - 302 = 35), which keep their
  // shape when the height shrinks to 306.
  const auto frame = make<NineSlice>("tili_pop_bkg.png", Rect{0, 0, 486, 372}, Rect{35, 35, 416, 302});
  frame->setSize(486, 306);
  frame->setAnchor(0.5f, 0.5f);
  setBoard(frame);
  const float width = frame->width(), middle = frame->height() / 2;
  addText(texts::tacticalAdvance("huifu_twoTip"), 24, width / 2, middle + 25)->setName("message");
  const Tap buy{this, &TacticalBuyMoralePop::okBtnCallback};
  addOk(buy, {width / 4 - 40, 55});
  addCancel({this, &Pop::close}, {width * 3 / 4 + 40, 55});
  ControlButton* always = addButton("ta_autoHuiFu_btn01.png", "ta_autoHuiFu_btn02.png", width / 2, 55, buy);
  always->setName("always");
  // Any other tag counts as Once, so the ok button needs none.
  always->setTag(Always);
  for (const Ref<Node>& button : board()->children())
    if (as<ControlButton>(button.get())) shrinkToWidth(*button, 130);  // makes space for three buttons side by side
  return true;
}

void TacticalBuyMoralePop::okBtnCallback(Control* button) {
  close();
  buy_(button->tag() == Always ? Always : Once);
}
