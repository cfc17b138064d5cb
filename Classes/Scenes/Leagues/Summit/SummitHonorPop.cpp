/*
 * Lists past seasons in a pop, one row per season. The constructor collects the records, init()
 * builds the board and gives the list its number of rows, and the list then calls showRow() with
 * an index to fill a row from the record at that place.
 */
#include "Scenes/Leagues/Summit/SummitHonorPop.h"

#include "Scenes/Leagues/Competition/PastSeason.h"
#include "Util/Helpers/Util.h"

SummitHonorPop::SummitHonorPop(const Dictionary<SummitHonorVo>& seasons) {
  // The order of iteration becomes the order of the rows, since showRow() finds a record by its
  // index alone.
  for (auto [place, season] : seasons) seasons_.emplace_back(&season);
}

bool SummitHonorPop::init() {
  if (!setUp({.board = "cupmatchhonor_bkg.png", .closesOutside = true})) return false;
  board()->setPosition(size().middle() + Vec{0, 30});
  const Vec head{board()->width() / 2, board()->height()};
  if (seasons_.empty()) board()->add(make<Sprite>("ph_wu.png"), head - Vec{0, 405})->setName("no seasons");
  board()->add(make<Sprite>("cuphonortip2.png"), head - Vec{0, 161});
  for (const char* title : {"awaed_popTitle.png", "summit_matchT1.png"})
    board()->add(make<Sprite>(title), 260, head.y - 103);
  auto* list = addWidgets(*board())->add(
      make<MixedRowList>(Size{465, 579}, MixedRowList::Fill(this, &SummitHonorPop::showRow)), 28, 25);
  list->setName("seasons");
  // With no seasons the list gets zero rows, and the picture added above stands in for them.
  list->setRows(seasons_.size(), PastSeason::kRowHeight);
  return true;
}

void SummitHonorPop::showRow(Widget& row, size_t index) {
  const SummitHonorVo& season = *seasons_[index];
  const std::string winner = Util::getStrBySid(season.getTeamName(), season.getChannel(), season.getSid());
  PastSeason{season.getSeaSon(), winner, season.getTeamIcon(), season.getScore()}.show(row);
}
