/*
 * Shows the equipment of a squad player and lets the head coach replace pieces. A tap on a slot
 * leads to showEquipInfo(), which opens the details of the worn piece or, for an empty slot, the
 * picker. Both report the chosen piece to replaceEquip(), which asks the server. After the answer,
 * onReplaceEquip() updates the local store, redraws the slots and tells the screen that the values
 * changed.
 */
#include "Scenes/Squads/EuroSquad/EuroWearPage.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Equipment/Gear/GoodsInfoLayer.h"
#include "Util/Team/EuroCupData.h"

namespace {

GearStore euroGear() { return squadGear<EuroCupData>(EuroCupData::kGearRule); }

Ref<Layer> euroPicker(const PlayerEquipListLayer::Wish& wish) {
  PlayerEquipListLayer::Wish own = wish;
  // The copy is pointed at the euro cup's store, so the picker works on that equipment whatever
  // the wish named before.
  own.gear = &euroGear;
  return make<PlayerEquipListLayer>(own);
}

constexpr GearMode kEuroGear{.dataType = 0,
                             .store = &euroGear,
                             .wear = nullptr,
                             .unload = nullptr,
                             .applySet = nullptr,
                             .picker = &euroPicker,
                             .ownPieces = true};

}  // namespace

EuroWearPage::EuroWearPage(CardScreen& screen)
    : EquipPage(screen, {.store = &euroGear, .identification = false, .spirits = false, .largestBonuses = true}) {}

bool EuroWearPage::init() {
  EquipPage::init();
  if (isOpen()) board().onSlot({this, &EuroWearPage::showEquipInfo});
  return true;
}

void EuroWearPage::onEnter() {
  EquipPage::onEnter();
  observe("cardinfo", &EuroWearPage::onLesson);
}

void EuroWearPage::onLesson(int tap) {
  if (tap == kTapsBack) LayerController::getInstance()->popSubLayer();
}

EquipPage::SlotMark EuroWearPage::slotMark() const { return isLent() ? SlotMark::None : EquipPage::slotMark(); }

void EuroWearPage::refresh() {
  const EuroCupData& squad = *EuroCupData::getInstance();
  // Outdated data is loaded first and fill() runs with the answer; otherwise it runs at once.
  if (squad.getEquiptSyncFlag() != 0 || squad.isStale())
    lineup_.ask(this, &EuroWearPage::fill, &CseuPrepareModel::lineupInfo);
  else
    fill();
}

void EuroWearPage::showEquipInfo(int category) {
  const bool leads = EuroCupData::getInstance()->isLed(), changes = leads && !isLent();
  const ConfigEquipItem* worn = board().slot(category).item();
  // An empty slot that can't be filled gives a tip: "isrecruit" to the head coach, whose player is
  // lent here, and "iscoach" to others.
  if (!worn && !changes) {
    CommonTip::show(texts::cseurocup(leads ? "isrecruit" : "iscoach"));
    return;
  }
  intoEmptySlot_ = !worn;
  const Call<long long> replace{this, &EuroWearPage::replaceEquip};
  Ref<Layer> next;
  if (worn)
    next = make<GoodsInfoLayer>(
        *worn, GoodsInfoLayer::Wish{
                   .mode = &kEuroGear, .slot = changes ? category : 0, .training = changes, .replace = replace});
  else
    next = euroPicker({.slot = category, .chosen = replace});
  LayerController::getInstance()->pushSubLayer(next);
}

void EuroWearPage::replaceEquip(long long equipId) {
  // A choice made while a request is under way is dropped, so chosen_ still names the piece that
  // the answer is about.
  if (equipId <= 0 || cardId() == 0 || wear_.waiting()) return;
  chosen_ = equipId;
  wear_.ask(this, &EuroWearPage::onReplaceEquip, &CseuPrepareModel::changeEquip, cardId(), equipId);
}

// The piece that the player wore in this slot before is free now.
void EuroWearPage::onReplaceEquip() {
  const GearStore store = euroGear();
  if (EquipmentInstanceVo* piece = store.pieces.at(chosen_)) {
    // The former wearer is read before the piece changes hands, as both players need an update. If
    // the piece moves from player 7 to player 9, both ids are reported.
    const long long before = piece->getPid2();
    // Clearing the slot must come before the piece is assigned, or this loop would take the new
    // piece off again.
    for (auto [id, worn] : store.pieces)
      if (worn.getPid2() == cardId() && worn.getCategory() == piece->getCategory()) worn.setPid2(0);
    piece->setPid2(cardId());
    for (const long long concerned : {before, cardId()}) store.playerChanged(concerned);
  }
  fill();
  screen().valuesChanged();
  if (intoEmptySlot_) guideBack({70, barButtonY() + 15});
}
