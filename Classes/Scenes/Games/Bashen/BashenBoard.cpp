/*
 * Draws twelve prize cells in a ring and moves a highlight round them. init() builds the board and
 * its two buttons, whose taps go out through onOne and onTen. showPrizes() adds the goods and the
 * highlight, so it must come before runTo(). Prizes are numbered from 1, cells from 0.
 */
#include "Scenes/Games/Bashen/BashenBoard.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/GmControl.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kCells = 12;
constexpr Vec kCellPlaces[kCells] = {{90, 455},  {180, 455}, {270, 455}, {360, 455}, {360, 365}, {360, 275},
                                     {360, 185}, {270, 185}, {180, 185}, {90, 185},  {90, 275},  {90, 365}};

}  // namespace

// Prize 3 lies in cell 2, so the exclusive end is the prize number plus whole rounds. From 0 to
// prize 3 the end is 15: cells 0 to 11, then 0, 1, 2. From 3 to prize 1 it is 25, as a single
// round would stop after ten cells.
std::vector<int> BashenBoard::run(int from, int prize) {
  std::vector<int> cells;
  const int end = prize + (from < prize ? kCells : 2 * kCells);
  for (int i = from; i < end; ++i) cells.push_back(i % kCells);
  return cells;
}

bool BashenBoard::init() {
  const bool isUniverse = edition_ == ActivityBashenModel::Universe;
  head_ = addNode(make<Sprite>("bs_head.png"));
  startHeadAnimation();
  board_ = addNode(make<Sprite>(isUniverse ? "bs_panel4.png" : "bs_panel.png"), 0, -130);
  oneCost_ = addDraw("bs_one", 120, "draw one", &BashenBoard::oneTimeCallback);
  tenCost_ = addDraw("bs_ten", 340, "draw ten", &BashenBoard::tenTimesCallback);
  if (isUniverse) board_->add(make<TextView>(texts::activity("rechargeScoretip"), 20.0f), 230, 540);
  return true;
}

TextView* BashenBoard::addDraw(const char* picture, float x, const char* name, void (BashenBoard::*tapped)()) {
  board_
      ->add(GmControl::createButton(std::string(picture) + "_1t.png", std::string(picture) + "_2t.png", {this, tapped}),
            x, 80)
      ->setName(name);
  return board_->add(make<TextView>("", 20.0f, Color{255, 198, 0}), x, 35);
}

void BashenBoard::startHeadAnimation() {
  const auto peek = [](float x) {
    return act::sequence({act::delay(3), act::moveTo(0.2f, {x, 0}), act::delay(2), act::moveTo(0.2f, {})});
  };
  head_->run(act::forEver(act::sequence({act::flipX(false), peek(205), act::flipX(true), peek(-205)})));
}

void BashenBoard::showPrizes(const Dictionary<GoodsExVo>& prizes) {
  for (int cell = 0; cell < kCells; ++cell) {
    const GoodsExVo* prize = prizes.at(cell + 1);
    if (!prize) continue;
    showGoods(*board_->add(make<Node>(), kCellPlaces[cell]), make<GoodsExVo>(*prize), {.width = 90, .origin = "2"});
  }
  mask_ = board_->add(make<Sprite>("bs_mask.png"), kCellPlaces[0]);
  maskIndex_ = 0;
}

void BashenBoard::showPrices(const std::string& one, const std::string& ten) {
  oneCost_->setText(one);
  tenCost_->setText(ten);
}

// If the top edge is too high, the board shrinks to the free height and hangs from upper. With
// limits 100 and 500, a height of 500 and the board at -130, above is 120, the scale 0.8 and y 500
// - 96 = 404.
void BashenBoard::fitBetween(float lower, float upper) {
  const float above = board_->position().y + board_->height() / 2;
  if (position().y + above <= upper) return;
  const float scale = std::min(1.0f, (upper - lower) / board_->height());
  setScale(scale);
  setY(upper - scale * above);
}

bool BashenBoard::runTo(int prize) {
  if (prize < 1 || prize > kCells) return false;
  std::vector<act::Any> steps;
  for (const int cell : run(maskIndex_, prize)) {
    steps.push_back(act::moveTo(0.04f, kCellPlaces[cell]));
    steps.push_back(act::delay(0.02f));
  }
  steps.push_back(act::delay(0.5f));
  steps.push_back(act::call(this, &BashenBoard::finishMaskAnimation));
  // Read as a cell index, the prize number is the cell behind the one won, where the next run
  // starts.
  maskIndex_ = prize;
  mask_->run(act::sequence(steps));
  return true;
}
