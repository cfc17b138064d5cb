/*
 * Lists the players with a score and a rating, and sends the chosen one to the server as the new
 * home player. The base class drives the overrides, and chosen starts the request that ends in
 * onSetHomePlayerCb.
 */
#include "Scenes/Grounds/Honour/HonourSetPlayerLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Cards/PlayerRow.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Players/PlayerUtil.h"

bool HonourSetPlayerLayer::init() {
  kind_ = {.closes = false};
  return setUp("qylb", "homePlayerRow.json", {.strip = true});
}

void HonourSetPlayerLayer::onEnter() {
  PlayerPickList::onEnter();
  observe("updateHonPlayerList", &HonourSetPlayerLayer::updatePlayerInfo);
}

void HonourSetPlayerLayer::updatePlayerInfo() {
  preset({});
  build();
}

PlayerPickList::Score HonourSetPlayerLayer::scoreOf(const Card& player, bool) const {
  // A card with a position below 1 gets an empty Score. The tick has no influence on the result.
  if (player.getPosition() < 1) return {};
  return PlayerUtil::getMajorPlayerScore2(false, player.getPosition(), player.getSex(), 0, player.getStar(),
                                          player.getLevel(), player.getPlayerId());
}

void HonourSetPlayerLayer::showRow(Widget& row, const Pick& pick) {
  constexpr int kMostShown = 999;
  showPlayer(row, itemOf(pick), kRoomyRow);
  row.get<TextView>("value")->setText(ratingText(itemOf(pick)->playerVo.getZonghe(), kMostShown));
}

void HonourSetPlayerLayer::chosen(const Ids& ids) {
  // The empty check has to come first, because the next line reads ids[0].
  if (ids.empty()) return void(CommonTip::show(texts::stadium("selectPlayer")));
  if (ids[0] == homePlayerId_) return void(CommonTip::show(texts::stadium("samePlayer")));
  request_.ask(this, &HonourSetPlayerLayer::onSetHomePlayerCb, &HonourModel::setHomePlayer, ids[0]);
}

void HonourSetPlayerLayer::onSetHomePlayerCb() {
  CommonTip::show(texts::stadium("setSucceed"));
  // The answer comes later than the request, so the page may have been left by then.
  if (isOnStage()) leftItemCb(nullptr);
}
