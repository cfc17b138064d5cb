/*
 * Lists the club's player cards for browsing and for selling, and shows below them how many are
 * listed against a room of 400. SaleList drives the page; this class picks and scores the cards,
 * fills the rows and sends the requests. Each build ends in built(), which updates the counter.
 * Ids are looked up in user().playerDic whenever they are used, because a card can be gone by
 * then.
 */
#include "Scenes/Cards/Card/CardPlayerListLayer.h"

#include "Base/Texts.h"
#include "Data/Growth/PlayerLevelExp.h"
#include "Scenes/Cards/Card/CardRules.h"
#include "Scenes/Cards/Card/OwnedPlayerRow.h"
#include "Scenes/Common/Cards/PlayerRow.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"

namespace {

// The limit is only displayed here: going over it turns the number red but stops nothing.
constexpr int kRoomForCards = 400, kCounterZ = 11;
constexpr Color kCounterYellow{255, 255, 0}, kCounterRed{255, 0, 0};

float counterLine() { return LayoutHelp::getInstance()->getOffsetBottom() + 95; }

}  // namespace

CardPlayerListLayer::CardPlayerListLayer()
    : SaleList({.row = "ownedPlayerRow.json",
                .question = "PlayerSaleHint",
                .oneKeyQuestion = "oneKeySaleCard",
                .nothingSpare = "nocard",
                .oneKeyNote = "oneKeySaleCardTip",
                .freeBelow = 30}) {}

bool CardPlayerListLayer::init() {
  setUp();
  add(make<Sprite>("pc_mask.png"), Vec{width() / 2, counterLine()}, kCounterZ);
  const Label* caption = addCounterText(texts::card("count"), 10);
  // The three labels are laid out from left to right, each starting where the one before ends, so
  // they have to be created in this order.
  count_ = addCounterText("0", caption->position().x + caption->width());
  count_->setName("count");
  room_ = addCounterText(formatted("/%d", kRoomForCards), count_->position().x + count_->width());
  return true;
}

Label* CardPlayerListLayer::addCounterText(const std::string& text, float x) {
  Label* label = add(make<Label>(text, 20.0f, kCounterYellow), Vec{x, counterLine()}, kCounterZ);
  // With the anchor at the left edge, x is where the text begins, and a longer number grows to the
  // right only.
  label->setAnchor(0, 0.5f);
  return label;
}

void CardPlayerListLayer::onEnter() {
  SaleList::onEnter();
  // A page that was left in the middle of a sale comes back in browsing mode.
  setMode(SaleButtons::Browsing);
  // With the flag set, the list is built again once the squad is there.
  if (user().getPlayerSyncFlag()) squad_.need(this, &CardPlayerListLayer::build);
}

void CardPlayerListLayer::built() {
  // Counts the listed rows, not the whole squad: cards with recruit status 1 are missing, and
  // while selling only the cards for sale count.
  const int count = static_cast<int>(rows().count());
  count_->setText(count);
  count_->setColor(count > kRoomForCards ? kCounterRed : kCounterYellow);
  // Has to follow setText(), because the width changes with the digits: from 99 to 100 the "/400"
  // moves to the right.
  room_->setX(count_->position().x + count_->width());
}

std::vector<SaleList::Entry> CardPlayerListLayer::entries() const {
  std::vector<Entry> entries;
  for (auto [id, player] : user().playerDic) {
    if (player.getRecruit() == 1) continue;
    if (!isSelling())
      entries.push_back({id, cardRules::squadScore(player)});
    else if (cardRules::isForSale(player))
      entries.push_back({id, cardRules::saleScore(player)});
  }
  return entries;
}

std::vector<SaleList::Spare> CardPlayerListLayer::spares() const {
  std::vector<Spare> spares;
  for (auto [id, player] : user().playerDic)
    if (player.getRecruit() != 1 && cardRules::isSpare(player)) spares.push_back({id, player.getStar()});
  return spares;
}

long long CardPlayerListLayer::priceOf(long long id) const {
  const PlayerInstanceVo* player = user().playerDic.at(id);
  // The price comes from a table by level and star, unlike that of equipment, which
  // cardRules::priceOf() calculates. A card that is gone counts as 0.
  return player ? PlayerLevelExp::getInstance()->getPriceByLevelAndStar(player->getLevel(), player->getStar()) : 0;
}

void CardPlayerListLayer::showRow(Widget& row, long long id) {
  PlayerInstanceVo* player = user().playerDic.at(id);
  if (!player) return row.setVisible(false);
  showOwnedPlayer(row, *player);
  showLock(row, player->getLockStatus());
  row.get("tili")->setVisible(!isSelling());
  // Emptied while selling, so that a row that was filled before doesn't keep its old rating.
  row.get<TextView>("value")->setText(isSelling() ? "" : ratingText(player->getZonghe()));
  if (isSelling())
    row.get<TextView>("price")->setText(formatted("%s %lld", texts::reinforce("cellJiage"), priceOf(id)));
}

void CardPlayerListLayer::showInfo(long long id) { openOwnedPlayer(id); }

void CardPlayerListLayer::sayNothingTicked() { CommonPop::showBriefly(texts::popup("xuanzenull")); }

void CardPlayerListLayer::sendSale(const std::string& ids) {
  request_.send(this, &CardPlayerListLayer::onSalePlayerCb, &PlayerSaleModel::salePlayer, ids);
}

void CardPlayerListLayer::sendLock(long long id) {
  request_.send(this, &CardPlayerListLayer::onLockCb, &PlayerSaleModel::lockPlayer, id);
}

// Goes through removePlayer() and doesn't take the card out of playerDic directly.
void CardPlayerListLayer::discard(long long id) { removePlayer(id); }

void CardPlayerListLayer::setLock(long long id, int status) {
  if (PlayerInstanceVo* player = user().playerDic.at(id)) player->setLockStatus(status);
}
