/*
 * Applies the effects of a breakthrough, written as pairs of kind and value, to a card. Growth
 * type, skill, position and player type are set directly; the relation kinds alter one of the two
 * equipment relations, which are built first where needed. Entries take effect in text order, so
 * the last one of a kind wins.
 */
#include "Data/Growth/CommonBreachInfo.h"
#include "Data/Players/PlayerDataItem.h"
#include "Data/Players/PlayerRelation.h"
#include "Util/Helpers/Util.h"
#include "Util/Players/PlayerUtil.h"

// What a breakthrough changes on a card.

namespace {

constexpr int kFirstEquipment = 5, kSecondEquipment = 6;  // columns of a player's relations

void change(PlayerRelationVo* relation, int kind, int value) {
  // relationOf() may find no such relation on the card; the entry then has no effect.
  if (!relation) return;
  switch (kind) {
    case 4:
    case 6:
      relation->setRelation1Id(value);
      // The name belongs to the id and has to change with it.
      relation->setName(PlayerRelation::getInstance()->getNameByRelationId1(value));
      break;
    case 5:
    case 7:
      relation->setAddValue1(value);
      break;
    case 10:
    case 11:
      relation->setAddType1(value);
      relation->setAddType1Name(PlayerDataItem::getInstance()->nameOf(value));
      break;
  }
}

}  // namespace

std::string PlayerUtil::getBreachStr(int playerId, int level) {
  return playerId > 0 ? CommonBreachInfo::getInstance()->getBreachStrByLevel(level, playerId) : "";
}

void PlayerUtil::updateBreachPlayerData(std::string_view text, PlayerInstanceVo& card) {
  applyBreach(text, card, true);
}

// "build": whether missing relations of the card are built first. Building them calls this function as well, and then
// passes false.
void PlayerUtil::applyBreach(std::string_view text, PlayerInstanceVo& card, bool build) {
  for (const auto& entry : Util::numbers(text, "#", "-", 2)) {
    const int kind = entry[0], value = entry[1];
    switch (kind) {
      case 2:
        card.setGrowType(value);
        break;
      case 3:
        card.setSkillId1(value);
        break;
      case 4:
      case 5:
      case 6:
      case 7:
      case 10:
      case 11:
        // This has to come before relationOf(). Calling it while relations are being built would
        // recurse without end.
        if (build) buildRelations(card);
        // Kinds 4, 5 and 10 go to the first equipment relation, 6, 7 and 11 to the second:
        // "5-30#7-40" sets the first one's added value to 30 and the second's to 40.
        change(relationOf(card, kind <= 5 || kind == 10 ? kFirstEquipment : kSecondEquipment), kind, value);
        break;
      case 8:
        card.setSelfPosition(value);
        break;
      case 9:
        card.setPlayerType(value);
        break;
    }
  }
}

void PlayerUtil::updateBreachPlayerPosData(std::string_view text, PlayerInstanceVo& card) {
  for (const auto& entry : Util::numbers(text, "#", "-", 2))
    if (entry[0] == 8) card.setSelfPosition(entry[1]);
}

bool PlayerUtil::isBreachPlayer(int playerId) {
  return playerId > 0 && CommonBreachInfo::getInstance()->getIsBreachPlayer(playerId);
}

bool PlayerUtil::isMaxBreach(int playerId, int level) {
  return playerId > 0 && CommonBreachInfo::getInstance()->getIsMaxBreach(playerId, level);
}
