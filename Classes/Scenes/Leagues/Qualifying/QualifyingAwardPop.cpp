/*
 * Shows two tabs in one list: the ranked clubs and the award tiers. showTab() gives the list just
 * the number of rows in the chosen dictionary; showRow() then fills a row and picks the dictionary
 * by the shown tab. The popup also closes on the "HidePeakAwardPop" message.
 */
#include "Scenes/Leagues/Qualifying/QualifyingAwardPop.h"

#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Leagues/Qualifying/QualifyingLooks.h"
#include "Util/Phone/AuditUtil.h"

namespace {

void showRankedClub(Widget& row, const QualifyingInfoVo& club) {
  constexpr float kCrestWidth = 78, kNameWidth = 310;
  // A place without a club has an id below 1; such a row shows its place and the vacant mark, and
  // the rest is skipped.
  const bool vacant = club.getClub() < 1;
  showPlace(row, club.getRank());
  row.get("vacant")->setVisible(vacant);
  row.get("club")->setVisible(!vacant);
  if (vacant) return;
  auto* crest = row.get<ImageView>("crest");
  // Scaled to a width of 78 whatever the picture's size, so one 156 wide gets 0.5. If loading
  // fails, the scale isn't touched.
  if (crest->load(AuditUtil::getInstance()->getClubIcon(club.getClub()))) crest->setScale(kCrestWidth / crest->width());
  row.get<TextView>("stars")->setText(qualifying::starCount(club));
  const std::string name = formatted("%s%d.%s", qualifying::serverMark(club), club.getSid(), club.getTeamName());
  row.get<TextView>("name")->setText(oneLine(name, 20, kNameWidth));
}

void showAwardTier(Widget& row, const QualifyingInfoVo& tier) {
  constexpr const char* kTopPlaces[] = {"1", "2/5", "6/10"};
  // Ranks 1 to 3 stand for places, later ones for grades: rank 2 shows "2/5" with the top grade's
  // picture, rank 4 the picture of its own getDan1(). Ranks must begin at 1, since rank - 1 is the
  // index.
  const bool isPlace = tier.getRank() <= std::ssize(kTopPlaces);
  auto* grade = row.get<ImageView>("grade");
  grade->load(formatted("q_dan%d_0.png", isPlace ? qualifying::kTopGrade : tier.getDan1()));
  grade->setY(isPlace ? 68 : 45);
  row.get("band")->setVisible(isPlace);
  if (isPlace) {
    auto* places = row.get<PictureTextView>("places");
    places->setText(kTopPlaces[tier.getRank() - 1]);
    qualifying::chain(*row.get("before"), *places, *row.get("after"), 0, 0);
  }
  showGoods(row, tier.awardDic, {.first = {180, 45}, .width = 75, .step = 90});
}

}  // namespace

bool QualifyingAwardPop::init() {
  setUp({.board = "q_rank_bg.png"});
  observe("HidePeakAwardPop", &QualifyingAwardPop::close);
  const Vec middle = board()->size().middle();
  Widget* content = addWidgets(*board())->add(make<Widget>());
  content->add(make<Button>("q_rank_title2_1t.png", "q_rank_title2_2t.png"), middle + Vec{-125, 275})->setName("clubs");
  content->add(make<Button>("q_rank_title1_1t.png", "q_rank_title1_2t.png"), middle + Vec{125, 275})->setName("awards");
  // The last value of each tab is the name given to its button above.
  const RankKind kind{.tabs = {{Ranks, "qualifyRankRow.json", "clubs"}, {Awards, "qualifyAwardRow.json", "awards"}}};
  list_ =
      content->add(make<RankBoard>(kind, Size{507, 613}, RankBoard::Fill(this, &QualifyingAwardPop::showRow)), 28, 25);
  list_->useWidgets(*content);
  list_->onTab = {this, &QualifyingAwardPop::showTab};
  addButton("signinclose.png", "signinclose.png", middle.x + 270, middle.y + 371, {this, &Pop::close})
      ->setName("close");
  showTab(Ranks);
  return true;
}

void QualifyingAwardPop::showTab(int tab) { list_->show((tab == Ranks ? ranks_ : awards_).count()); }

void QualifyingAwardPop::showRow(Widget& row, size_t index) {
  // Rows count from 0 and the dictionaries from 1, so both need keys without gaps up to count().
  if (list_->shownTab() == Ranks)
    showRankedClub(row, *ranks_.at(index + 1));
  else
    showAwardTier(row, *awards_.at(index + 1));
}
