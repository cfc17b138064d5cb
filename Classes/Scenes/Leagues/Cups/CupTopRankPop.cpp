/*
 * Shows a ranking that the caller hands over, and requests nothing itself. The constructor gathers
 * the dictionary's rows in a vector, because the list asks showRow() for them by index. The type
 * doesn't affect the rows, it just selects the pictures in init().
 */
#include "Scenes/Leagues/Cups/CupTopRankPop.h"

#include "Scenes/Common/Competition/FixtureList.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/Names.h"

CupTopRankPop::CupTopRankPop(const Dictionary<CupRankVo>& rows, int type) : type_(type) {
  // The dictionary's key is dropped: the rows keep the dictionary's order, and the rank on display
  // comes from the record.
  for (auto [place, row] : rows) rows_.emplace_back(&row);
}

bool CupTopRankPop::init() {
  if (!setUp({.board = "cup_toprank_bkg.png"})) return false;
  const Vec head{board()->width() / 2, board()->height()};
  // A type other than kScorers gets the pictures for assists.
  const bool scorers = type_ == CupStatistic::kScorers;
  addButton("signinclose.png", "signinclose.png", board()->width() - 20, head.y - 20, {this, &Pop::close});
  board()->add(make<Sprite>(scorers ? "cup_rank_title1.png" : "cup_rank_title2.png"), head - Vec{0, 62});
  board()->add(make<Sprite>(scorers ? "cup_toprank_info.png" : "cup_toprank_info2.png"), head - Vec{0, 142});
  // With no rows the list below is still made, with a count of 0.
  if (rows_.empty()) board()->add(make<Sprite>("ph_wu.png"), head - Vec{0, 280});
  addWidgets(*board())
      ->add(make<MixedRowList>(Size{505, 588}, MixedRowList::Fill(this, &CupTopRankPop::showRow)), 28, 23)
      ->setRows(rows_.size(), 43);
  return true;
}

void CupTopRankPop::showRow(Widget& row, size_t index) {
  const CupRankVo& player = *rows_[index];
  auto* ground = row.add(make<ImageView>("cup_top_rank_cell_bkg.png"));
  ground->setPosition(ground->size().middle());
  ground->add(make<TextView>(std::to_string(player.getRank())), -236, 0);
  ground->add(make<TextView>(player.getPlayerName()), -135, 0);
  keepClear(ground->add(make<TextView>(player.getTeamName(), 20.0f, clubNameColor(player.getUid())), 32, 0));
  ground->add(makeClubIcon(player.getTeamIcon(), "icondefault.png", 40), 162, 0);
  ground->add(make<TextView>(std::to_string(player.getJinqiu())), 226, 0);
}
