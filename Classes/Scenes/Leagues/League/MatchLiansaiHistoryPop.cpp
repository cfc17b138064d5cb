/*
 * Lists past seasons in a pop, one row each. The constructor collects the records, init builds the
 * list, and showRow fills a row when the list asks for it.
 */
#include "Scenes/Leagues/League/MatchLiansaiHistoryPop.h"

#include "Scenes/Leagues/Competition/PastSeason.h"

MatchLiansaiHistoryPop::MatchLiansaiHistoryPop(const Dictionary<HistoryRankVo>& seasons) {
  // The list asks by row index, so the dictionary's order is put into a vector and its keys are
  // dropped.
  for (auto [place, season] : seasons) seasons_.emplace_back(&season);
}

bool MatchLiansaiHistoryPop::init() {
  if (!setUp({.board = "ls_hispop.png"})) return false;
  const Size panel = board()->size();
  addWidgets(*board())
      ->add(make<MixedRowList>(Size{450, 516}, MixedRowList::Fill(this, &MatchLiansaiHistoryPop::showRow)), 55, 82)
      ->setRows(seasons_.size(), PastSeason::kRowHeight);
  addButton("signinclose.png", "signinclose.png", panel.width - 15, panel.height - 15, {this, &Pop::close});
  // With no seasons the list has no rows, and this picture fills the board.
  if (seasons_.empty()) board()->add(make<Sprite>("ph_wu.png"), panel.width / 2, panel.height - 280);
  return true;
}

void MatchLiansaiHistoryPop::showRow(Widget& row, size_t index) {
  const HistoryRankVo& season = *seasons_[index];
  PastSeason{season.getFall(), season.getTeamName(), season.getClubIcon(), season.getScore(), 161, 294, ""}.show(row);
}
