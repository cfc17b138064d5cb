/*
 * Shows two lists of awards in one pop, switched by tabs. A tab change calls showTab, which gives
 * the list its new row count, and the list then has showBand fill each row from the same tab's
 * awards.
 */
#include "Scenes/Leagues/Peak/PeakAwardPop.h"

#include "Scenes/Common/Boards/RankBand.h"
#include "Scenes/Common/Boards/RankBoard.h"

bool PeakAwardPop::init() {
  setUp({.board = "df_img6.png"});
  // Lets other code close the pop by sending this event.
  observe("HidePeakAwardPop", &PeakAwardPop::close);
  const Vec middle = board()->size().middle();
  Widget* content = addWidgets(*board())->add(make<Widget>());
  content->add(make<Button>("df_award_win_1t.png", "df_award_win_2t.png"), middle + Vec{-125, 273})->setName("winners");
  content->add(make<Button>("df_award_fail_1t.png", "df_award_fail_2t.png"), middle + Vec{125, 273})->setName("losers");
  content->add(make<ImageView>("ph_wu.png"), middle.x, board()->height() - 280)->setName("empty");
  // The tab numbers 0 and 1 are also the indexes of awards_. The names must match the widgets
  // added above, which have to exist before useWidgets.
  const RankKind kind{.tabs = {{0, "rankBand.json", "winners"}, {1, "rankBand.json", "losers"}},
                      .emptyWidget = "empty"};
  list_ = content->add(make<RankBoard>(kind, Size{507, 613}, RankBoard::Fill(this, &PeakAwardPop::showBand)), 28, 25);
  list_->useWidgets(*content);
  list_->onTab = {this, &PeakAwardPop::showTab};
  addButton("signinclose.png", "signinclose.png", middle.x + 270, middle.y + 371, {this, &Pop::close})
      ->setName("close");
  // Fills the tab that is selected at the start, before any tap.
  showTab(list_->tab());
  return true;
}

void PeakAwardPop::showTab(int tab) { list_->show(awards_[tab].count()); }

void PeakAwardPop::showBand(Widget& row, size_t index) {
  showRankBand(row, *awards_[list_->shownTab()].at(index), "4-5");
}
