/*
 * Shows what each band of ranks wins, with winners and losers on two tabs of one list. init builds
 * the board and the list, then showTab gives the list the number of awards on the chosen side. The
 * list fills its rows through showBand, which gets the band's text, cup and closing picture from
 * PeakBandCaption::of.
 */
#include "Scenes/Peak/PeakAwardPop.h"

#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "engine/base/text.h"

PeakBandCaption PeakBandCaption::of(int topRank, int lastRank) {
  // A top rank below 1 counts as not given, so the band is one place: 2 and 2 give "2" with cup 2,
  // 0 and 5 give "5" without a cup.
  if (lastRank == topRank || topRank < 1)
    return {.ranks = std::to_string(lastRank), .cup = lastRank >= 1 && lastRank <= 3 ? lastRank : 0};
  // So wide a band counts as open: 101 and 99999 give "100" with beyond set. 1 and 100 stay
  // "1/100", as the limit itself is not beyond.
  if (lastRank > 100LL * topRank) return {.ranks = std::to_string(topRank - 1), .beyond = true};
  return {.ranks = format("%d/%d", topRank, lastRank)};
}

bool PeakAwardPop::init() {
  setUp({.board = "df_img6.png"});
  observe("HidePeakAwardPop", &PeakAwardPop::close);
  const Vec middle = board()->size().middle();
  Widget* content = addWidgets(*board())->add(make<Widget>());
  content->add(make<Button>("df_award_win_1t.png", "df_award_win_2t.png"), middle + Vec{-125, 273})->setName("winners");
  content->add(make<Button>("df_award_fail_1t.png", "df_award_fail_2t.png"), middle + Vec{125, 273})->setName("losers");
  content->add(make<ImageView>("ph_wu.png"), middle.x, board()->height() - 280)->setName("empty");
  const RankKind kind{.tabs = {{0, "peakAwardRow.json", "winners"}, {1, "peakAwardRow.json", "losers"}},
                      .emptyWidget = "empty"};
  list_ = content->add(make<RankBoard>(kind, Size{507, 613}, RankBoard::Fill(this, &PeakAwardPop::showBand)), 28, 25);
  list_->useWidgets(*content);
  list_->onTab = {this, &PeakAwardPop::showTab};
  addButton("signinclose.png", "signinclose.png", middle.x + 270, middle.y + 371, {this, &Pop::close})->setName("close");
  // Fills the tab that is chosen at the start; later changes come through onTab.
  showTab(list_->tab());
  return true;
}

void PeakAwardPop::showTab(int tab) { list_->show(awards_[tab].count()); }

void PeakAwardPop::showBand(Widget& row, size_t index) {
  const PeakAwardVo& award = *awards_[list_->shownTab()].at(index);
  const PeakBandCaption caption = PeakBandCaption::of(award.getTopRank(), award.getLastRank());
  const int type = award.getAwardType();
  auto *cup = row.get<ImageView>("cup"), *before = row.get<ImageView>("before"), *after = row.get<ImageView>("after");
  auto* ranks = row.get<PictureTextView>("ranks");
  cup->setVisible(caption.cup != 0);
  if (caption.cup) cup->load(format("ls_cup%d.png", caption.cup));
  before->load(format("rank_di0%d.png", type));
  before->setX(caption.cup ? 56 : 36);
  ranks->setStrip(format("rank_num%d.png", type), 16, 23, '/');
  ranks->setText(caption.ranks);
  // Each piece starts where the one before it ends, so pictures and text must be set before their
  // widths are read.
  ranks->setX(before->position().x + before->width());
  after->load(format(caption.beyond ? "rank_add0%d.png" : "rank_min0%d.png", type));
  after->setX(ranks->position().x + ranks->width());
  showGoods(row, award.awardPackage.goods, {.first = {138, 54}, .width = 82, .step = 100, .origin = "4-5"});
}
