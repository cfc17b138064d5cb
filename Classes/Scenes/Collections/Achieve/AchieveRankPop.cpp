/*
 * Fills a pop with the ranking of clubs by achievements and the own club's place in it. init()
 * lays out the board, onEnter() requests the ranking, and infoCb() stores it in ranks_, from which
 * the board has its rows filled through showRow(). The button that opens the pop is built here
 * too.
 */
#include "Scenes/Collections/Achieve/AchieveRankPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Util/Phone/AuditUtil.h"

bool AchieveRankPop::init() {
  setUp({.board = "ac_img6.png"});
  // Positions are offsets from the pop's middle: half.y - 60 is 60 below the board's top edge, and
  // 45 - half.y is 45 above its bottom edge.
  const Vec middle = size().middle(), half = board()->size().middle();
  WidgetLayer* widgets = addWidgets(*this);
  widgets->add(make<ImageView>("ac_img7.png"), middle + Vec{0, half.y - 60});
  widgets->add(make<ImageView>("ac_img9.png"), middle + Vec{10, half.y - 123});
  widgets->add(make<ImageView>("ac_img8.png"), middle + Vec{-56, 45 - half.y});
  myRank_ = widgets->add(make<TextView>("", 24.0f), middle + Vec{10, 45 - half.y});
  myRank_->setAnchor(0, 0.5f);
  myRank_->setName("myRank");
  list_ = widgets->add(make<RankBoard>(RankKind{.tabs = {{1, "achieveRankRow.json"}}}, Size{512, 526},
                                       RankBoard::Fill(this, &AchieveRankPop::showRow)),
                       middle - Vec{256, 294});
  addButton("signinclose.png", "signinclose.png", 2 * half.x - 8, 2 * half.y - 12, {this, &AchieveRankPop::close});
  return true;
}

void AchieveRankPop::onEnter() {
  Pop::onEnter();
  request_.ask(this, &AchieveRankPop::infoCb, &AchieveModel::rankInfo);
}

void AchieveRankPop::infoCb(AchieveModel& model) {
  constexpr int kLastRank = 50;
  // Must come before show(), because showRow() looks the clubs up in ranks_.
  ranks_ = model.rankDic;
  list_->show(static_cast<size_t>(ranks_.count()));
  // Only ranks 1 to 50 are shown as numbers; 0 or 51 gives the "norank" text, in yellow.
  const bool ranked = model.getMyRank() >= 1 && model.getMyRank() <= kLastRank;
  myRank_->setText(ranked ? std::to_string(model.getMyRank()) : texts::achieve("norank"));
  if (!ranked) myRank_->setColor({255, 255, 0});
}

void AchieveRankPop::showRow(Widget& row, size_t index) {
  constexpr float kBadgeWidth = 40;
  // Keys of ranks_ are taken to run from 0 without gaps, as the result of at() is used unchecked.
  const AchieveRankVo& club = *ranks_.at(static_cast<long long>(index));
  showPlace(row, club.getRank());
  auto* badge = row.get<ImageView>("badge");
  // Brings badges of different sizes to one width: an image 80 wide gets the scale 0.5. If loading
  // fails, the scale stays as it was.
  if (badge->load(AuditUtil::getInstance()->getClubIcon(club.getIcon(), "icondefault.png")))
    badge->setScale(kBadgeWidth / badge->width());
  putName(*row.get<TextView>("name"), club.getTeamName());
  row.get<TextView>("level")->setText(club.getLevel());
  row.get<TextView>("score")->setText(club.getScore());
}

bool AchieveRankButton::init() {
  add(GmControl::createTextButton("paihang", {this, &AchieveRankButton::rankBtnCallback}), 320, barButtonY());
  return true;
}
