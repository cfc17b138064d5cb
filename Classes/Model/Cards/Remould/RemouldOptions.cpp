/*
 * Works out which remould options a card has, which of them are taken, and what a choice changes
 * on the card. remouldOptionsOf() turns the player's table rows into options and compares them
 * with the choices in team state. applyRemouldOption() then writes a choice into the card passed
 * to it, often through one of its relations. Those are loaded on first use by relationsOf(), which
 * the other relation lookups go through.
 */
#include "Model/Cards/Remould/RemouldOptions.h"

#include <algorithm>

#include "Data/Players/PlayerRelation.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace {

// The index is the tag's number and the value is the row type, so the order has to match
// RemouldTag. Type 5 is at index 1, for example, and gives the tag with the number 1.
constexpr int kTypeOfTag[] = {0, 5, 4, 3, PlayerDataReform::kSecondOfType4, 2, 1, 7, 8, 9, 6};

// Choices are stored per owner under a key of type and value. Null means that the owner has no
// choices at all, or not this one.
const ReformUserVo* entryUnder(long long owner, int type, int value) {
  const auto* entries = user().playerReformAddDic.at(owner);
  return entries ? entries->at(pairKey(type, value)) : nullptr;
}

// The attributes chosen for a skin are kept apart from the other choices, so they need a lookup of
// their own.
bool isTaken(const RemouldOption& option, const PlayerInstanceVo& card) {
  if (option.tag == RemouldTag::SkinBonus)
    return skinChoiceOf(card.getPlayerId(), option.row.getAddValue1()).has_value();
  return option.entryOf(card) != nullptr;
}

void setChosenAttribute(PlayerRelationVo& relation, const RemouldChoice& choice) {
  relation.setAddType1(choice.value);
  relation.setAddType1Name(choice.name);
}

}  // namespace

RemouldTag getRemouldTag(int type) {
  // A type that is not in the table, such as 11, becomes Base, which applyRemouldOption() ignores.
  const int* found = std::ranges::find(kTypeOfTag, type);
  return found == std::end(kTypeOfTag) ? RemouldTag::Base : static_cast<RemouldTag>(found - kTypeOfTag);
}

Dictionary<ReformItemVo> RemouldOption::candidates() const {
  Dictionary<ReformItemVo> names;
  // The row separates its ids with "-", but the lookup is given commas: "12-15" becomes "12,15".
  PlayerDataReform::getInstance()->getReformItemName(replaceAll(row.getAddValue2(), "-", ","), type, names);
  return names;
}

const ReformUserVo* RemouldOption::entryOf(const PlayerInstanceVo& card) const {
  using enum RemouldTag;
  // A skin belongs to the player, not to one of his cards.
  if (tag == Skin) return entryUnder(card.getPlayerId(), type, row.getAddValue1());
  // These options are stored with the relation's id as the value, which keeps choices of one type
  // for different relations apart. The others use 0.
  const bool ofRelation =
      tag == FirstEquipBonus || tag == SecondEquip || tag == SecondEquipBonus || tag == RelationBonus;
  return entryUnder(card.getId(), row.getType(), ofRelation ? row.getAddValue1() : 0);
}

std::vector<RemouldOption> remouldOptionsOf(const PlayerInstanceVo& card) {
  Dictionary<PlayerNewReformVo> rows;
  PlayerDataReform::getInstance()->getPlayerNewReformDataByPlayerId(card.getPlayerId(), rows);
  // The entry with type 0 and value 0 marks a card whose remould has begun. Without it no option
  // counts as done, not even a skin that the player already has from another card.
  const bool begun = entryUnder(card.getId(), 0, 0) != nullptr;
  std::vector<RemouldOption> options;
  for (auto [key, row] : rows) {
    const int type = static_cast<int>(key);
    RemouldOption option{getRemouldTag(type), type, row};
    // The bonus of a skin is only offered once the club has that skin.
    if (option.tag == RemouldTag::SkinBonus && !user().isPlayerHasSkin(row.getAddValue1())) continue;
    option.done = begun && isTaken(option, card);
    options.push_back(option);
  }
  return options;
}

void applyRemouldOption(PlayerInstanceVo& card, const RemouldOption& option, const RemouldChoice& choice) {
  using enum RemouldTag;
  const PlayerNewReformVo& row = option.row;
  switch (option.tag) {
    case Base:
    case Skin:
      return;
    case Position:
      return card.setSelfPosition(choice.value);
    case FirstEquipBonus:
    case SecondEquipBonus:
      // The player chooses only the attribute; its amount comes from the row. If the card lacks
      // this relation, or it is not one with equipment, nothing changes.
      if (PlayerRelationVo* relation = equipRelationOf(card, row.getAddValue1())) {
        setChosenAttribute(*relation, choice);
        relation->setAddValue1(row.getAddValue3());
      }
      return;
    case SecondEquip:
      if (PlayerRelationVo* relation = equipRelationOf(card, row.getAddValue1())) {
        // The id and the name have to change together, or the relation would show the name of the
        // former equipment.
        relation->setRelation1Id(choice.value);
        relation->setName(PlayerRelation::getInstance()->getNameByRelationId1(choice.value));
      }
      return;
    case Skill:
      return card.setSkillId1(choice.value);
    case PlayerType:
      card.setPlayerType(choice.value);
      return recomputeCard(card);
    case RelationBonus:
      // The card is recomputed even if it has no such relation.
      if (PlayerRelationVo* relation = relationOf(card, Relation::FirstPlayers)) setChosenAttribute(*relation, choice);
      return recomputeCard(card);
    case SkinBonus:
      return chooseSkinAttributes(card, row.getAddValue1(), choice);
    case Score:
      card.setCommentBase(row.getAddValue3());
      card.setGrowType(toInt(row.getAddValue2()));
      return recomputeCard(card);
  }
}

Dictionary<PlayerRelationVo>& relationsOf(PlayerInstanceVo& card) {
  // An empty dictionary is taken as not loaded yet. Relations that are already there are kept,
  // along with the choices written into them.
  if (card.relationDic.empty()) PlayerUtil::getInstance()->getPlayerRelation(card.getPlayerId(), card);
  return card.relationDic;
}

PlayerRelationVo* relationOf(PlayerInstanceVo& card, Relation which) {
  // Called for its effect: it fills the relations before the search.
  relationsOf(card);
  return PlayerUtil::relationOf(card, static_cast<int>(which));
}

PlayerRelationVo* equipRelationOf(PlayerInstanceVo& card, int relationId) {
  constexpr int kWithEquipment = 2;
  PlayerRelationVo* relation = relationsOf(card).at(relationId);
  return relation && relation->getType() == kWithEquipment ? relation : nullptr;
}
