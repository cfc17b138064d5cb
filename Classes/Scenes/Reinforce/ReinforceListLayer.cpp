/*
 * Lists the club's players and hands the confirmed one to a callback. init gathers and sorts them
 * once, and rows and choices then refer to players_ by index. A tap sets selected_ and enables the
 * button; okCallback passes the player on and leaves the page. The lesson's notices go through the
 * same two methods.
 */
#include "Scenes/Reinforce/ReinforceListLayer.h"

#include <algorithm>

#include "Scenes/Common/Cards/PlayerRow.h"
#include "Scenes/Tutorial/NewbieHelper.h"
#include "Util/Team/UserData.h"

bool ReinforceListLayer::init() {
  setUp("bkg003.jpg", "xzqiuyuan");
  list_ = addRows("reinforceRow.json", {this, &ReinforceListLayer::showRow});
  list_->setMargin(4);
  list_->onRow(this, &ReinforceListLayer::choose);
  ok_ = add(GmControl::createTextButton("queding", {this, &ReinforceListLayer::okCallback}),
            Vec{width() / 2, NewbieHelper::backButton().y}, 1);
  ok_->setEnabled(false);
  for (auto [id, player] : UserData::getInstance()->playerDic)
    if (player.getRecruit() != 1 && player.getHonourStaus() == 0) players_.push_back(Ref(&player));
  // The lineup first, in its order, then the best.
  std::ranges::stable_sort(players_, {}, [](const Ref<PlayerInstanceVo>& player) {
    // Positions above 0 are the lineup: false sorts before true, so 1, 2 and 3 lead. The minus
    // signs put more stars, then higher levels, first.
    const int position = player->getPosition();
    return std::tuple(position <= 0, position, -player->getStar(), -player->getLevel());
  });
  list_->setCount(players_.size());
  return true;
}

void ReinforceListLayer::showRow(Widget& row, size_t index) {
  PlayerInstanceVo& player = *players_[index];
  showPlayer(row, &player);
  row.get<TextView>("level")->setText(format("Lv%d", player.getLevel()));
  for (const char* mark : {"chosen", "tick"}) row.get(mark)->setVisible(selected_ == &player);
}

void ReinforceListLayer::onEnter() {
  SubLayer::onEnter();
  observe("reinforcelist", &ReinforceListLayer::notificationCallback);
  // An empty list has no first row for the lesson to point at.
  if (players_.empty()) return;
  list_->scrollToTop();
  NewbieHelper::getInstance()->checkSubHelpStep(9, 5, NewbieHelper::middleOf(*list_->row(0)));
}

void ReinforceListLayer::choose(size_t index) {
  selected_ = players_[index];
  // Redraws the rows, so the marks leave the row chosen before.
  list_->refresh();
  ok_->setEnabled(true);
}

void ReinforceListLayer::okCallback() {
  // The lesson's notice can arrive before anything is chosen.
  if (!selected_) return;
  chosen_(selected_.get());
  leftItemCb(nullptr);
}

void ReinforceListLayer::notificationCallback(int lesson) {
  constexpr int kChoose = 905, kDone = 906;
  if (lesson == kChoose && !players_.empty()) {
    choose(0);
    NewbieHelper::getInstance()->checkSubHelpStep(9, 6, NewbieHelper::middleOf(*ok_));
  }
  if (lesson == kDone) okCallback();
}
