/*
 * Lets the player pick a rank and start a duel there. onEnter loads the rank table once and
 * requests the club's state, which enterCb stores and collectRanks turns into the visible rows and
 * the chosen one. The rows share their objects with ranks_, so the status and stars written there
 * are what showRow draws. The duel button opens the start pop for the chosen rank, and a ClassDuel
 * posted as "FootballClassPKAni" opens the animation page.
 */
#include "Scenes/Grounds/FootballClass/FootballClassDanLayer.h"

#include "Control/LayerController.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Grounds/FootballClass/ClassClub.h"
#include "Scenes/Grounds/FootballClass/FootballClassPKAni.h"
#include "Scenes/Grounds/FootballClass/FootballClassStartPop.h"
#include "engine/base/files.h"

bool FootballClassDanLayer::init() {
  add(make<Sprite>("guide_bg.jpg"), size().middle(), -2);
  addBackBar(*this);
  root_ = addLayout("FootBallClassZSDZTop.json", {width() / 2, top() + 68}, {0.5f, 1});
  list_ = addRows("fcDanRow.json", {this, &FootballClassDanLayer::showRow});
  list_->setSize(640, top() + 68 - bottom() - root_->height());
  list_->onRow(this, &FootballClassDanLayer::tableCellTouched);
  add(GmControl::createTextButton("duijue", {this, &FootballClassDanLayer::duiJueBtCallback}), Vec{320, barButtonY()},
      2);
  return true;
}

void FootballClassDanLayer::onEnter() {
  SubLayer::onEnter();
  observe("FootballClassPKAni", &FootballClassDanLayer::notificationCallback);
  if (ranks_.empty()) FootballClassRank::getInstance()->getAllDanRankInfo(ranks_);
  request_.ask(this, &FootballClassDanLayer::enterCb, &FootballClassModel::getSelectLevelInfo);
}

void FootballClassDanLayer::enterCb(FootballClassModel& model) {
  const size_t chosen = chosen_;
  // Compared before info_ is overwritten. If the rank is unchanged, the row chosen by the player
  // is restored below, because collectRanks sets chosen_ back to the own rank.
  const bool same = !shown_.empty() && model.mainInfo.getRankId() == info_.getRankId();
  info_ = model.mainInfo;
  // The star count of the level comes from the table, if the table has this rank.
  if (const FCDanInfoVo* own = ranks_.at(info_.getRankId())) info_.setLevelStar(own->getLevelStar());
  collectRanks();
  list_->setCount(shown_.size());
  if (same)
    chosen_ = chosen;
  else
    scrollTo(chosen_);
  showClassClub(*root_, info_);
}

// Relies on ranks_ running in rising order of rank id, since the loop ends at the first rank not
// reached. With 10 ranks and own rank 3, ranks 1 to 3 are Reached, 4 is Next, chosen_ is 2, and a
// Further row stands for the rest. With own rank 9, the 10 ranks are listed and no Further row
// follows.
void FootballClassDanLayer::collectRanks() {
  shown_.clear();
  chosen_ = 0;
  for (auto [id, rank] : ranks_) {
    const bool reached = rank.getRankId() <= info_.getRankId(), own = rank.getRankId() == info_.getRankId();
    // Lower ranks count as full, the own rank has the club's stars, and the next rank has none.
    rank.setMyStar(own ? info_.getStar() : reached ? rank.getLevelStar() : 0);
    rank.setBarrierStatus(reached ? Reached : Next);
    shown_.emplace_back(&rank);
    if (!reached) break;
    chosen_ = shown_.size() - 1;
  }
  if (static_cast<int>(shown_.size()) >= ranks_.count()) return;
  shown_.push_back(make<FCDanInfoVo>());
  shown_.back()->setBarrierStatus(Further);
}

void FootballClassDanLayer::showRow(Widget& row, size_t index) {
  const FCDanInfoVo& rank = *shown_[index];
  const bool further = rank.getBarrierStatus() == Further, locked = rank.getBarrierStatus() == Next;
  row.get("dots")->setVisible(further);
  auto* ground = row.get<ImageView>("ground");
  ground->setVisible(!further);
  // A Further row holds an otherwise empty FCDanInfoVo, so nothing but the dots is drawn for it.
  if (further) return;
  ground->load(index == chosen_ ? "fc_pk_item2.png" : "fc_pk_item1.png");
  ground->get("lock")->setVisible(locked);
  ground->get("shade")->setVisible(locked);
  auto* badge = ground->get<ImageView>("badge");
  badge->setVisible(badge->load(formatted("fc_btn_dan%d.png", rank.getBarrierIcon())));
  ground->get<TextView>("name")->setText(rank.getRankDesc());
  const int award = rank.getAwardCoin();
  ground->get<TextView>("award")->setText(award > 0 ? texts::footballClass("award_coin", award) : "");
  Widget *coin = ground->get("coin"), *price = ground->get("price");
  as<TextView>(price)->setText(rank.getConsumeCoin());
  putBehind(*coin, *ground->get("cost"));
  putBehind(*price, *coin, 2);
  showStars(*ground->get("stars"), rank);
}

// For a rank with many stars, the number of stars that the club has is shown instead of single stars.
void FootballClassDanLayer::showStars(Widget& bar, const FCDanInfoVo& rank) const {
  constexpr int kMost = 8, kUncounted = -1;
  constexpr float kStep = 25;
  bar.removeAll();
  const int stars = rank.getLevelStar();
  if (stars > kMost || stars == kUncounted) {
    auto* star = addFromLeft(bar, make<ImageView>("fc_star.png"), {-40, 0});
    addText<TextView>(bar, formatted("x%d", info_.getStar()), behind(*star, 15), {.size = 24});
    return;
  }
  // Centres the stars 50 apart: three stars stand at -50, 0 and 50.
  for (int i = 0; i < stars; ++i)
    bar.add(make<ImageView>(i < rank.getMyStar() ? "fc_star.png" : "fc_star1.png"),
            static_cast<float>(2 * i + 1 - stars) * kStep, 0);
}

// Scrolls to a row, and keeps half of the row above it visible.
void FootballClassDanLayer::scrollTo(size_t index, float seconds) {
  constexpr float kRow = 210;
  const float hidden = list_->innerSize().height - list_->height();
  // Nothing needs scrolling when the rows fit, and the division below needs a height above 0.
  if (hidden <= 0) return;
  // The list takes a percentage of the hidden height. With 1050 hidden and six or more rows beyond
  // it, index 4 gives 2.5 * 210 = 525 and so 50 percent. The first two rows go to the top, and the
  // last two to the end.
  const float above = index <= 1 ? 0 : (static_cast<float>(index) - 1.5f) * kRow;
  list_->scrollTo(index + 2 < shown_.size() || index <= 1 ? std::min(100.0f, 100 * above / hidden) : 100, seconds);
}

void FootballClassDanLayer::tableCellTouched(size_t index) {
  const FCDanInfoVo& rank = *shown_[index];
  // A Next row answers with a tip. A Further row, or the last row while getMaxLevel is 0, ignores
  // the tap. The choice stays as it was in these cases.
  const bool highest = index + 1 == shown_.size() && info_.getMaxLevel() == 0;
  if (rank.getBarrierStatus() == Next) return void(CommonTip::show(texts::footballClass("unlock_tip")));
  if (rank.getBarrierStatus() == Further || highest) return;
  chosen_ = index;
  list_->refresh();
  if (shown_.size() > 3) scrollTo(index, 0.3f);
}

void FootballClassDanLayer::duiJueBtCallback() {
  // No rows exist until the first answer has arrived.
  if (shown_.empty()) return;
  const FCDanInfoVo& rank = *shown_[chosen_];
  if (info_.getFootballCoin() < rank.getConsumeCoin())
    CommonTip::show(texts::footballClass("not_enought_coin"));
  else
    Pop::show<FootballClassStartPop>(rank.getRankId());
}

void FootballClassDanLayer::notificationCallback(Object* posted) {
  if (auto* duel = as<ClassDuel>(posted))
    LayerController::getInstance()->pushSubLayer(make<FootballClassPKAni>(Ref<ClassDuel>(duel)));
}
