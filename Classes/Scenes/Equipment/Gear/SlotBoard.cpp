/*
 * Lays out six equipment slots on a background image and shows a piece with its bonus texts in
 * them. A slot is found by its category, 1 to 6, in put(), clear() and pieceIn(). The slot's card
 * holds the shown record, so pieceIn() and ids() read it back from there instead of from a second
 * list.
 */
#include "Scenes/Equipment/Gear/SlotBoard.h"

#include "Scenes/Common/Cards/EquipRow.h"
#include "engine/base/text.h"

namespace {

// Indexed by category minus 1: categories 1 to 3 run down the left column, 4 to 6 down the right
// one.
constexpr Vec kSlotPlaces[] = {{-126, 100}, {-126, 0}, {-126, -100}, {126, 100}, {126, 0}, {126, -100}};
constexpr int kBonusLines[] = {201, 202};

}  // namespace

Ref<ConfigEquipItem> itemOfPiece(const EquipmentInstanceVo& piece, GearStore (*gear)()) {
  auto item = make<ConfigEquipItem>();
  item->equipVo = piece;
  item->gear = gear;
  return item;
}

SlotBoard::SlotBoard(GearStore (*gear)()) : ImageView("info_bkg.png"), gear_(gear) {
  constexpr float kSlotWidth = 80;
  add(make<ImageView>("info_ren.png"));
  for (size_t i = 0; i < slots_.size(); ++i) {
    const int category = static_cast<int>(i) + 1;
    const Vec place = kSlotPlaces[i];
    EquipSmallItem* slot = slots_[i] = addNode(make<EquipSmallItem>(), place.x, place.y, 0, category);
    slot->setName(formatted("slot %d", category));
    slot->setEquipType(category);
    slot->setScale(kSlotWidth / slot->width());
    // Slots in the left column have their text to the left, at x = -140; the others have it 20
    // past their width. The second line is 40 below the first.
    Vec at{place.x < 0 ? -140 : slot->width() + 20, slot->height() / 2 + 20};
    for (const int tag : kBonusLines) {
      Label* line = slot->add(make<Label>("", 24.0f), at, 0, tag);
      line->setAnchor(0, 0.5f);
      line->setColor({255, 245, 0});
      at.y -= 40;
    }
  }
}

void SlotBoard::onSlot(const Call<int>& tap) {
  tap_ = tap;
  for (EquipSmallItem* slot : slots_) slot->onTap(this, &SlotBoard::tapped);
}

void SlotBoard::put(const EquipmentInstanceVo& piece, const EquipPower& power, bool largest) {
  const int category = piece.getCategory();
  if (category < 1 || category > kSlots) return;
  // Without this, a piece with one bonus would keep the second line of the piece before it.
  clear(category);
  slot(category).setConfigData(itemOfPiece(piece, gear_), true);
  const int* tag = kBonusLines;
  for (const EquipAttribute& bonus : largest ? largestAttributesOf(piece, power) : mainAttributesOf(piece, power))
    slot(category).child<Label>(*tag++)->setText(formatted("%s: +%d", bonus.name, bonus.value));
}

void SlotBoard::clear(int category) {
  EquipSmallItem& item = slot(category);
  item.setAnim(false);
  item.setConfigData({}, true);
  for (const int tag : kBonusLines) item.child<Label>(tag)->setText("");
}

const EquipmentInstanceVo* SlotBoard::pieceIn(int category) const {
  const ConfigEquipItem* item = slot(category).item();
  return item ? &item->equipVo : nullptr;
}

std::vector<long long> SlotBoard::ids() const {
  std::vector<long long> ids;
  for (const EquipSmallItem* slot : slots_) ids.push_back(slot->item() ? slot->item()->equipVo.getId() : 0);
  return ids;
}
