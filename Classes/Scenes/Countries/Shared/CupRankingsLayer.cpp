/*
 * Shows two rankings on a board with two tabs, and the own score and rank in a line below.
 * Entering the screen or tapping a tab asks the derived class for the ranks; its response comes
 * back through answered(), which passes accepted ranks to showRanks(). That keeps them in ranks_,
 * from which showRow() fills the rows. The board holds the chosen tab, so init() must have created
 * it before the tabs can be lit or anything is asked.
 */
#include "Scenes/Countries/Shared/CupRankingsLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Util/Helpers/LayoutHelp.h"

bool CupRankingsLayer::init() {
  constexpr float kTabs = 65, kFoot = 36;
  constexpr Color kOwnColor{212, 144, 73};
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float upper = area.getMidLayoutTop(), lower = area.getMidLayoutBottom();
  if (*kind_.background) add(make<Sprite>(kind_.background), size().middle(), -1);
  add(make<Sprite>("title_bg_1.png"), Vec{320, upper + 51});
  addBackBar(*this);
  const RankKind ranks{.tabs = {{kFirst, "cupRankRow.json"}, {kSecond, "cupRankRow.json"}},
                       .emptyPicture = "emptylist.png"};
  board_ = add(make<RankBoard>(ranks, Size{width(), upper - lower - kTabs - kFoot},
                               RankBoard::Fill(this, &CupRankingsLayer::showRow)),
               0, lower + kFoot);
  board_->onTab = {this, &CupRankingsLayer::ask};
  // The tabs are stored under the ranking's number, not their place on the screen: ranking 1
  // stands on the left at x 160, ranking 0 on the right at 480. The tag carries the same number to
  // panelCallback().
  for (const int ranking : {kFirst, kSecond}) {
    auto* tab = tabs_[ranking] =
        add(GmControl::createTitleButton(kind_.titles[ranking], 2, {this, &CupRankingsLayer::panelCallback}));
    tab->setPosition(ranking == kFirst ? 160 : 480, upper - tab->height() / 2);
    tab->setTag(ranking);
  }
  const float y = lower + kind_.footY;
  auto *left = addFromLeft(*this, make<TextView>("", 20.0f, kOwnColor), {25, y}),
       *right = addAnchored(*this, make<TextView>("", 20.0f, kOwnColor), {width() - 20, y}, 1);
  score_ = kind_.scoreFirst ? left : right;
  place_ = kind_.scoreFirst ? right : left;
  score_->setName("own score");
  place_->setName("own rank");
  lightTabs();
  return true;
}

void CupRankingsLayer::onEnter() {
  SubLayer::onEnter();
  // Coming back with ranks that are still fresh sends nothing. An empty ranking is asked for again
  // on each entry.
  if (ranks_.empty() || loadedState_.isOld()) ask();
}

int CupRankingsLayer::ranking() const { return board_->tab(); }
int CupRankingsLayer::shownRanking() const { return board_->shownTab(); }

void CupRankingsLayer::lightTabs() {
  for (ControlButton* tab : tabs_) {
    tab->setEnabled(tab->tag() != ranking());
    tab->setHighlighted(tab->tag() == ranking());
  }
}

void CupRankingsLayer::panelCallback(Control* tab) {
  // On a refusal nothing is chosen, and lighting the tabs again puts them back to the ranking that
  // the board still has.
  if (!mayChoose(tab->tag())) return lightTabs();
  choose(tab->tag());
  ask();
}

void CupRankingsLayer::choose(int ranking) {
  board_->choose(ranking);
  lightTabs();
}

void CupRankingsLayer::ask() {
  if (requestRankInfo()) board_->markRequested();
}

void CupRankingsLayer::answered(const CupModel& model) {
  // The tabs are lit before the early return, so they agree with the board after a refused
  // response too. The old ranks and their loading time then stay.
  const bool accepted = board_->accepts(model);
  lightTabs();
  if (!accepted) return;
  loadedState_.note();
  showRanks(model.rankDic, model.getMyRank(), model.getMyScore());
}

void CupRankingsLayer::showRanks(const Dictionary<NationRankVo>& ranks, int own, int score) {
  // The ranks must be stored before the board shows its rows, because showRow() reads them. The
  // labels are set before the return for an empty ranking, which would otherwise leave the old
  // score standing; that return also prevents a division by zero below.
  ranks_ = ranks;
  rank_ = own;
  updateLabel(score);
  board_->show(ranks_.count());
  if (ranks_.empty()) return;
  RowList& list = board_->rows(ranking());
  const float all = list.innerSize().height, hidden = all - list.height();
  const float row = all / static_cast<float>(ranks_.count());
  const float above =
      row * (kind_.staysForVisible ? rowsAbove(rank_, rowsToScroll(), static_cast<int>(list.height() / row))
                                   : rowsAbove(rank_, rowsToScroll()));
  // scrollTo() gets a percentage of the hidden height. With 20 rows, 8 of them visible, and rank
  // 10, 5.5 rows are to be above and 12 are hidden, which gives about 46. If all rows fit, nothing
  // scrolls.
  if (hidden > 0) list.scrollTo(std::min(100.0f, 100 * above / hidden));
}

// Rank 10 of 20 has 9 rows before it, and 9 - 3.5 = 5.5. Near the end the value stops growing:
// ranks 17 to 20 all give 16 - 3.5 = 12.5. Rank 0 and ranks beyond the given rows give 0, as do
// the first ones.
float CupRankingsLayer::rowsAbove(int rank, int rows, int firstRows) {
  constexpr int kLastRows = 4;
  const int before = rank - 1;
  if (before < firstRows || before >= rows) return 0;
  return std::max(0.0f, static_cast<float>(std::min(before, rows - kLastRows)) - 3.5f);
}

void CupRankingsLayer::updateLabel(int score) {
  score_->setText(texts::worldcup2018(kind_.score, score));
  place_->setText(hasRank() ? texts::worldcup2018("wp_tm_my_rank", rank_) : texts::worldcup2018("no_in_rank"));
}

void CupRankingsLayer::showRow(Widget& row, size_t index) {
  if (const NationRankVo* club = ranks_.at(static_cast<int>(index))) showCupRank(row, *club, styleOf(*club));
}
