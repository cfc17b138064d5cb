/*
 * Ranks the pieces for one slot and passes the player's choice to the opener. The base class
 * builds the list, and this class gives it the scores, the piece ticked at the start and the steps
 * of the tutorial.
 */
#include "Scenes/Equipment/Gear/PlayerEquipListLayer.h"

#include "Data/Players/SkillData.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"

PlayerEquipListLayer::PlayerEquipListLayer(const Wish& wish) : wish_(wish) {
  look_ = kWearRow;
  gear_ = wish.gear;
  if (wish.skillId <= 0) return;
  IntDictionary addTypes;
  SkillData::getInstance()->getAllSkillAddType(addTypes);
  // If no attribute is found for the skill, the type stays 0 and scoreOf() ranks by the
  // attribute's number alone.
  if (const Box<int>* type = addTypes.at(wish.skillId)) playerAddType_ = type->value;
}

void PlayerEquipListLayer::onEnter() {
  EquipPickList::onEnter();
  observe("equiplist", &PlayerEquipListLayer::notificationCallback);
}

void PlayerEquipListLayer::gather() {
  preset({wish_.current});
  // Cleared after the preset, so that a tick set there doesn't count as a tap by the player.
  tapped_ = false;
  EquipPickList::gather();
}

PlayerEquipListLayer::Score PlayerEquipListLayer::scoreOf(const Piece& piece, bool ticked) const {
  const bool soul = piece.getSoulEquipId() > 0;
  if (wish_.fromTag == kAlsoWorn && soul) return {};
  // The current piece stays in the list of spare ones, although it is worn.
  if (wish_.fromTag == kOnlySpare && piece.getId() != wish_.current && (soul || piece.getPid() != 0)) return {};
  if (wish_.slot == 0) return 0;
  if (piece.getCategory() != wish_.slot) return {};
  const int suits = playerAddType_ > 0 && piece.getAddType1() == playerAddType_ ? 30 : 20 - piece.getAddType1();
  // Each factor leaves room for the smaller ones. An unticked spare piece with 5 stars, a matching
  // attribute, level 40 and eid 12 scores 503,004,000,012.
  return ticked * 1'000'000'000'000 + piece.getStar() * 100'000'000'000 + suits * 100'000'000LL +
         piece.getLevel() * 100'000LL + (piece.getPid() > 0) * 10'000 + piece.getEid();
}

void PlayerEquipListLayer::chosen(const Ids& ids) {
  if (tapped_ && !ids.empty()) wish_.chosen(ids.front());
}

void PlayerEquipListLayer::built() {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (guide.checkCurHelper(lesson::kWear)) guide.checkSubHelpStep(lesson::kWear, 5, listPoint());
}

void PlayerEquipListLayer::notificationCallback(int lesson) {
  constexpr int kChoose = 705, kConfirm = 706;
  if (lesson == kConfirm) return onOk();
  if (lesson != kChoose) return;
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (guide.checkCurHelper(lesson::kWear)) guide.checkSubHelpStep(lesson::kWear, 6, okPoint());
  // Ticks the first row on behalf of the tutorial, after the guide has moved on to the OK button.
  tick(0);
}
