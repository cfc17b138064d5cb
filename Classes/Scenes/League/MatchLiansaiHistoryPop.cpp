/*
 * Shows past seasons in a popup list, one row each with its number, team name, club icon and
 * score. The constructor collects the seasons in the dictionary's order, and init sizes the list
 * by their count.
 */
#include "Scenes/League/MatchLiansaiHistoryPop.h"

#include "Scenes/Competition/FixtureList.h"

MatchLiansaiHistoryPop::MatchLiansaiHistoryPop(const Dictionary<HistoryRankVo>& seasons) {
  for (auto [place, season] : seasons) seasons_.emplace_back(&season);
}

bool MatchLiansaiHistoryPop::init() {
  if (!setUp({.board = "ls_hispop.png"})) return false;
  const Size panel = board()->size();
  addWidgets(*board())
      ->add(make<MixedRowList>(Size{450, 516}, MixedRowList::Fill(this, &MatchLiansaiHistoryPop::showRow)), 55, 82)
      ->setRows(seasons_.size(), 46);
  addButton("signinclose.png", "signinclose.png", panel.width - 15, panel.height - 15, {this, &Pop::close});
  // Without seasons the list has no rows, so a picture fills the empty panel.
  if (seasons_.empty()) board()->add(make<Sprite>("ph_wu.png"), panel.width / 2, panel.height - 280);
  return true;
}

void MatchLiansaiHistoryPop::showSeason(Widget& row, const HistoryRankVo& season) {
  // Half of the 46 that init sets for a row, which centres the content.
  constexpr float kY = 23;
  row.add(make<ImageView>("ph_line.png"))->setAnchor(0, 0);
  row.add(make<TextView>(std::to_string(season.getFall())), 29, kY);
  row.add(make<TextView>(season.getTeamName()), 161, kY);
  row.add(makeClubIcon(season.getClubIcon(), "", 40), 294, kY);
  row.add(make<TextView>(std::to_string(season.getScore())), 423, kY);
}
