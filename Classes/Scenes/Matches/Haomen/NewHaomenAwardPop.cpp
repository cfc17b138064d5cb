/*
 * Lays out two lists of goods on a board and closes the pop with a shrinking board. Both pops call
 * setUpWith first, because it creates the board that everything else is placed on, and then show
 * first_ and second_ in their own layouts. One puts the second list into a vertical scroll view,
 * the other uses two fixed rows.
 */
#include "Scenes/Matches/Haomen/NewHaomenAwardPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Matches/Haomen/HaomenTexts.h"
#include "engine/scene/actions.h"
#include "engine/ui/scroll.h"
#include "engine/ui/table.h"

void HaomenGoodsPop::setUpWith(std::string_view board) {
  setUp({.board = board});
  addOk({this, &HaomenGoodsPop::shrink});
}

void HaomenGoodsPop::shrink() {
  // The opening swing of HaomenAwardPop may still be running and would scale the board against the
  // shrinking.
  board()->stopActions();
  board()->run(act::sequence({act::scaleTo(0.2f, 0.2f), act::call(this, &Pop::close)}));
}

bool NewHaomenAwardPop::init() {
  constexpr Color kYellow{255, 255, 0};
  setUpWith("hm_bkg6.png");
  const Vec middle = board()->size().middle();
  board()->add(make<Sprite>("hm_gxnhd.png"), middle.x, board()->height() - 70);
  board()->add(make<Label>(texts::match("hmTip4"), 20.0f, kYellow), middle + Vec{-226, 198});
  board()->add(make<Label>(texts::match("hmTip5"), 20.0f, kYellow), middle + Vec{-226, 17});
  showGoods(*board(), first_, {.first = middle + Vec{-219, 109}, .width = 100, .step = 114, .tappable = false});
  addExtras();
  return true;
}

void NewHaomenAwardPop::addExtras() {
  constexpr Size kView{570, 224};
  constexpr size_t kAcross = 5;
  constexpr float kStep = 114;
  // Rounds up to whole lines: 6 goods make 2 lines. An empty list still counts as one, which keeps
  // lines - 1 from wrapping below zero.
  const size_t lines = std::max<size_t>((second_.size() + kAcross - 1) / kAcross, 1);
  const float firstLine = static_cast<float>(lines - 1) * kStep + 55;
  const auto content = make<Node>();
  content->setSize(kView.width, firstLine + 55);
  showGoods(
      *content, second_,
      {.first = {56, firstLine}, .width = 100, .step = kStep, .across = kAcross, .down = kStep, .tappable = false});
  auto* list = board()->add(make<OffsetScroll>(kView, content), 40, 108);
  list->setDirection(ScrollDirection::Vertical);
  list->setTouchPriority(buttonPriority());
  // Shows the top of the list first: 3 lines make the content 338 high, so the offset is 224 - 338
  // = -114.
  list->setOffset({0, kView.height - content->height()});
}

bool HaomenAwardPop::init() {
  setUpWith("hm_pop.png");
  showGoods(*board()->add(make<Node>()), first_, {.first = {73, 267}, .width = 65, .step = 75, .tappable = false});
  showGoods(*board()->add(make<Node>()), second_, {.first = {73, 134}, .width = 65, .step = 75, .tappable = false});
  board()->setScale(0.8f);
  board()->run(act::sequence({act::delay(0.1f), act::scaleTo(0.1f, 1), act::scaleTo(0.11f, 1.2f),
                              act::scaleTo(0.12f, 1), act::scaleTo(0.13f, 1.1f), act::scaleTo(0.14f, 1)}));
  return true;
}
