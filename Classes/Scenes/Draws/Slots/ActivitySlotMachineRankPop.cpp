/*
 * Lists the ranks of the slot machine in a pop. init takes the places out of the answer and tells
 * the board how many rows there are; the board then calls showRow with an index to fill a row.
 */
#include "Scenes/Draws/Slots/ActivitySlotMachineRankPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Boards/DrawRankRow.h"
#include "Scenes/Common/Boards/RankBoard.h"

bool ActivitySlotMachineRankPop::init() {
  static const RankKind kSlotRanks{.tabs = {{0, "drawRank.json"}}};
  setUp({.board = "bs_rankpop.png"});
  const auto [width, height] = board()->size();
  // The row index counts in the order of rankDic, not by its key. places_ must be complete before
  // show, since showRow reads it unchecked.
  for (auto [rank, place] : answer_->rankDic) places_.emplace_back(&place);
  auto* ranks = addWidgets(*board())->add(
      make<RankBoard>(kSlotRanks, Size{510, 595}, RankBoard::Fill(this, &ActivitySlotMachineRankPop::showRow)), 25, 70);
  ranks->show(places_.size());
  if (places_.empty()) board()->add(make<Sprite>("ph_wu.png"), width / 2, height - 280);
  addText(*board(), texts::activity("slotrankinfo"), {width / 2, 20}, {.size = 18, .anchor = 0.5f});
  addText(*board(), texts::activity("slotmyqiudian", answer_->getFruitNum()), {30, 50}, {.size = 18});
  addButton("signinclose.png", "signinclose.png", width - 15, height - 15, {this, &Pop::close})->setName("close");
  return true;
}

void ActivitySlotMachineRankPop::showRow(Widget& row, size_t index) {
  showDrawRank(row, *places_[index], "slotrankcount", {.first = {320, 45}, .width = 64, .step = 70, .origin = "2"});
}
