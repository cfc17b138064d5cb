/*
 * Lists the ranked clubs with their prizes. The constructor keeps references in the order of the
 * dictionary, and init() gives their number to a row list, which calls showRow() with an index
 * into them.
 */
#include "Scenes/Games/Bashen/ActivityBashenPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Boards/DrawRankRow.h"
#include "engine/ui/rows.h"

ActivityBashenPop::ActivityBashenPop(const Dictionary<BashenRankVo>& ranks) {
  for (auto [rank, place] : ranks) ranks_.emplace_back(&place);
}

bool ActivityBashenPop::init() {
  if (!setUp({.board = "bs_rankpop.png"})) return false;
  const auto [width, height] = board()->size();
  auto* rows = addWidgets(*board())->add(
      make<RowList>("drawRank.json", RowList::Fill(this, &ActivityBashenPop::showRow)), 25, 40);
  rows->setSize(510, 625);
  rows->setCount(ranks_.size());
  addText(*board(), texts::activity("rankinfo"), {width / 2, 20}, {.size = 18, .anchor = 0.5f});
  if (ranks_.empty()) board()->add(make<Sprite>("ph_wu.png"), width / 2, height - 280);
  addButton("signinclose.png", "signinclose.png", width - 15, height - 15, {this, &Pop::close})->setName("close");
  return true;
}

void ActivityBashenPop::showRow(Widget& row, size_t index) {
  constexpr float kIcons = 68;
  const BashenRankVo& place = *ranks_[index];
  // Shifts the first icon so that the last one starts at 472: three prizes begin at 540 - 3 * 68 =
  // 336 and stand at 336, 404 and 472.
  const float right = 540 - kIcons * static_cast<float>(place.awardList.count());
  showDrawRank(row, place, "rankcount", {.first = {right, 45}, .width = 64, .step = kIcons, .origin = "2"});
}
