/*
 * Lists the club's equipment for browsing and for selling by filling in the steps that SaleList
 * leaves open. entries() and spares() choose ids, and showRow(), priceOf(), showInfo() and
 * setLock() look the piece up again in user().equipmentDic, so they allow for an id that is gone.
 * Entering builds the list from the data at hand, then requests a new one if the sync flag is set.
 * Answers to sales and locks go on to onSold() and onLocked().
 */
#include "Scenes/Cards/Card/CardEquipListLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Names/Codes.h"
#include "Scenes/Cards/Card/CardRules.h"
#include "Scenes/Cards/Card/WearerListLayer.h"
#include "Scenes/Common/Cards/EquipRow.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Equipment/Gear/GoodsInfoLayer.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

namespace {

// Returns null for id 0, for an unknown id and for a player whose position is 0 or less, so
// callers can treat all of these as "nobody in the lineup".
const PlayerInstanceVo* lineupPlayer(long long id) {
  const PlayerInstanceVo* player = id > 0 ? user().playerDic.at(id) : nullptr;
  return player && player->getPosition() > 0 ? player : nullptr;
}

// An equipment soul is shown with the name of the player who carries it.
Ref<ConfigEquipItem> listedPiece(const EquipmentInstanceVo& piece) {
  const Ref<ConfigEquipItem> item = equipItemOf(piece);
  const PlayerInstanceVo* carrier = lineupPlayer(piece.getSoulPayerId());
  // An item that already has a player position keeps the name it has; the carrier's name only
  // fills the gap.
  if (carrier && item->getPlayerPos() == 0) item->setPlayerName(carrier->getName());
  return item;
}

}  // namespace

// EquipDebrisListLayer calls this too, after it has combined everything, so it must not depend on
// this page.
void takeEquipmentList(const EquipmentModel& model) {
  if (model.getCode() != code::kSuccess) return;
  model.takeEquipment();
  PropertyUtil::equipmentHasCome();
}

CardEquipListLayer::CardEquipListLayer()
    : SaleList({.row = "ownedEquipRow.json",
                .question = "EquipSaleHint",
                .oneKeyQuestion = "oneKeySaleEquip",
                .nothingSpare = "noequip"}) {}

bool CardEquipListLayer::init() {
  setUp();
  rows().onButton("wear", this, &CardEquipListLayer::zbBtnCallback);
  return true;
}

void CardEquipListLayer::onEnter() {
  SaleList::onEnter();
  user().updatePlayerBattleDic();
  // Built before the request is sent, so that the page shows the known pieces while the answer is
  // on its way.
  build();
  if (user().getEquiptSyncFlag())
    list_.send(this, &CardEquipListLayer::onGetEquipmentListCb, &EquipmentModel::getEquipmentList);
}

// Rebuilds even after a failure; the rows then show the equipment as it was.
void CardEquipListLayer::onGetEquipmentListCb(EquipmentModel& model) {
  takeEquipmentList(model);
  build();
}

std::vector<SaleList::Entry> CardEquipListLayer::entries() const {
  std::vector<Entry> entries;
  for (auto [id, piece] : user().equipmentDic) {
    if (piece.getRecruit() == 1) continue;
    if (!isSelling()) {
      const PlayerInstanceVo* wearer = lineupPlayer(piece.getPid());
      // A piece worn at position 3 is scored with 3. One that nobody wears, or whose wearer is
      // outside the lineup, is scored with 0.
      const int position = wearer ? wearer->getPosition() : 0;
      entries.push_back({id, PropertyUtil::getEquipScore(position, piece.getStar(), piece.getEid())});
    } else if (cardRules::isForSale(piece)) {
      entries.push_back({id, PropertyUtil::getSaleEquiptScore(piece.getStar(), piece.getEid())});
    }
  }
  return entries;
}

std::vector<SaleList::Spare> CardEquipListLayer::spares() const {
  std::vector<Spare> spares;
  for (auto [id, piece] : user().equipmentDic)
    if (piece.getRecruit() != 1 && cardRules::isSpare(piece)) spares.push_back({id, piece.getStar()});
  return spares;
}

long long CardEquipListLayer::priceOf(long long id) const {
  const EquipmentInstanceVo* piece = user().equipmentDic.at(id);
  return piece ? cardRules::priceOf(*piece) : 0;
}

void CardEquipListLayer::showRow(Widget& row, long long id) {
  const EquipmentInstanceVo* piece = user().equipmentDic.at(id);
  // The piece can have left the club since the list was built.
  if (!piece) return row.setVisible(false);
  showEquipment(row, listedPiece(*piece));
  showLock(row, piece->getLockStatus());
  // A soul gets its own mark in place of the "wear" button; while selling, both are hidden.
  const bool isSoul = piece->getSoulEquipId() > 0;
  row.get("wear")->setVisible(!isSelling() && !isSoul);
  row.get("soul")->setVisible(!isSelling() && isSoul);
  if (isSelling())
    row.get<TextView>("price")->setText(formatted("%s %lld", texts::reinforce("cellJiage"), priceOf(id)));
}

void CardEquipListLayer::showInfo(long long id) {
  const EquipmentInstanceVo* piece = user().equipmentDic.at(id);
  if (!piece) return;
  GoodsInfoLayer::Wish wish;
  wish.training = true;
  LayerController::getInstance()->pushSubLayer(make<GoodsInfoLayer>(*listedPiece(*piece), wish));
}

void CardEquipListLayer::zbBtnCallback(size_t index) {
  LayerController::getInstance()->pushSubLayer(make<WearerListLayer>(idAt(index)));
}

void CardEquipListLayer::sayNothingTicked() { CommonTip::show(texts::popup("xuanzenull")); }

// Shares request_ with sendLock(), so isWaiting() is true while either of them is open.
void CardEquipListLayer::sendSale(const std::string& ids) {
  request_.send(this, &CardEquipListLayer::onSaleEquipCb, &EquipSaleModel::saleEquipment, ids);
}

void CardEquipListLayer::sendLock(long long id) {
  request_.send(this, &CardEquipListLayer::onLockEquipCb, &EquipSaleModel::lockEquip, id);
}

void CardEquipListLayer::discard(long long id) { user().equipmentDic.remove(id); }

void CardEquipListLayer::setLock(long long id, int status) {
  if (EquipmentInstanceVo* piece = user().equipmentDic.at(id)) piece->setLockStatus(status);
}
