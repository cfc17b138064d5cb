/*
 * Builds a board with one tab for each of the three dictionaries in the history that the pop was
 * given. A tap reaches jumpByTag(), which follows the tab's member pointer to its dictionary,
 * refills rows_ and tells the list the new count. The list then asks showRow() for rows by index,
 * so rows_ and the count given to the list must change together.
 */
#include "Scenes/Leagues/Cups/CupMatchHistoryPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Labels/ServerName.h"
#include "Scenes/Leagues/Competition/PastSeason.h"

namespace {

constexpr struct {
  const char *titleKey, *picture, *chosenPicture, *heading;
  float x;
  Dictionary<HistoryRankVo> CupHistory::*seasons;
} kHonourTabs[] = {{"cup_title1", "leaguehonor_002bt.png", "leaguehonor_001bt.png", "cuphonortip2.png", 86,
                    &CupHistory::leagueHistory},
                   {"cup_title2", "footballhonor_002bt.png", "footballhonor_001bt.png", "cuphonortip1.png", 260,
                    &CupHistory::zuxieHistory},
                   {"cup_title3", "championhonor_002bt.png", "championhonor_001bt.png", "cuphonortip3.png", 433,
                    &CupHistory::championHistory}};

}  // namespace

bool CupMatchHistoryPop::init() {
  if (!setUp({.board = "cupmatchhonor_bkg.png", .closesOutside = true})) return false;
  board()->setPosition(size().middle() + Vec{0, 30});
  const Vec head{board()->width() / 2, board()->height()};
  empty_ = board()->add(make<Sprite>("ph_wu.png"), head - Vec{0, 405});
  empty_->setName("no seasons");
  heading_ = board()->add(make<Sprite>(), head - Vec{0, 161});
  for (const auto& tab : kHonourTabs) {
    // The tag is the number of buttons made so far: 0, 1, then 2. These are the indices into
    // kHonourTabs, so each button must be pushed to tabs_ before the next is made.
    auto* button = board()->add(GmControl::createButton(tab.picture, tab.chosenPicture, tab.chosenPicture,
                                                        {this, &CupMatchHistoryPop::honorBtCallback}, buttonPriority()),
                                Vec{tab.x, head.y - 103}, 0, static_cast<int>(tabs_.size()));
    button->setName(tab.titleKey);
    button->add(make<Label>(texts::match(tab.titleKey), 25.0f), button->size().middle())->setAnchor(0.5f, 0.5f);
    tabs_.push_back(button);
  }
  list_ = addWidgets(*board())->add(
      make<MixedRowList>(Size{465, 579}, MixedRowList::Fill(this, &CupMatchHistoryPop::showRow)), 28, 25);
  list_->setName("seasons");
  // This comes last because it uses the buttons, the heading, the empty picture and the list made
  // above.
  jumpByTag(0);
  return true;
}

void CupMatchHistoryPop::jumpByTag(int tab) {
  for (ControlButton* button : tabs_) button->setEnabled(button->tag() != tab);
  heading_->load(kHonourTabs[tab].heading);
  // Without this, the seasons of the former tab would stay in front of the new ones.
  rows_.clear();
  for (auto [place, season] : history_.*kHonourTabs[tab].seasons) rows_.emplace_back(&season);
  empty_->setVisible(rows_.empty());
  list_->setRows(rows_.size(), PastSeason::kRowHeight);
  list_->scrollToTop();
}

void CupMatchHistoryPop::showRow(Widget& row, size_t index) {
  const HistoryRankVo& season = *rows_[index];
  const std::string winner = nameWithServerId(season.getTeamName(), season.getServerId());
  PastSeason{season.getFall(), winner, season.getClubIcon(), season.getScore()}.show(row);
}
