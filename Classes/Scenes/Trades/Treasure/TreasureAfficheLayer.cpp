/*
 * Feeds a strip of running messages. On entering the stage it requests the notices at once and
 * then every 30 seconds, and each successful answer is pushed to the ticker that init() has
 * created.
 */
#include "Scenes/Trades/Treasure/TreasureAfficheLayer.h"

#include "Data/Names/Codes.h"
#include "Scenes/Common/Labels/Ticker.h"
#include "Util/Helpers/LayoutHelp.h"

bool TreasureAfficheLayer::init() {
  constexpr float kHeight = 45;
  setSize(LayoutHelp::getInstance()->getWinWidth(), kHeight);
  add(make<Sprite>("treasure_msg.png"))->setAnchor(0, 0);
  strip_ = add(make<TickerStrip>(size(), StripKind{.pause = 0.5f, .seconds = 6, .most = 30}));
  return true;
}

void TreasureAfficheLayer::onEnter() {
  constexpr float kEvery = 30;
  Node::onEnter();
  getAffich();
  scheduleUntilExit(kEvery, &TreasureAfficheLayer::getAffich);
}

// Ends the timer alone; it does not cancel a request that has already been sent.
void TreasureAfficheLayer::stopAffiche() { unschedule(&TreasureAfficheLayer::getAffich); }

void TreasureAfficheLayer::getAffich() {
  afficheModel_.send(this, &TreasureAfficheLayer::onGetAfficheListCb, &TreasureModel::getTreasureAffiche, activityId_);
}

void TreasureAfficheLayer::onGetAfficheListCb(TreasureModel& model) {
  // A failure is passed over in silence, and the timer simply asks again later.
  if (model.getCode() != code::kSuccess) return;
  for (auto [place, notice] : model.newListDic)
    strip_->push(noticeOf(
        {{notice.getTeamName(), colors::orange}, {notice.getDesc()}, {notice.getPropDesc(), colors::green}}, 24));
}
