/*
 * Loads the remould steps of a player, works out how far a card has come in them, and writes the
 * effects of the steps onto the card. Steps are keyed by position: 1 to 6 follow one another
 * through the reform level and count, while 7 to 10 have a progress of their own on the card. A
 * caller fills the steps with getPlayerRemouldDic first and then hands them to
 * updatePlayerDataAfterRemould. The refund at the end reads the same tables but counts the
 * materials spent.
 */
#include <cmath>

#include "Data/Growth/PlayerDataReform.h"
#include "Data/Growth/PlayerDataReformAdd.h"
#include "Data/Names/Items.h"
#include "Data/Players/PlayerData.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Players/RemouldSteps.h"
#include "Util/Team/UserData.h"
#include "engine/base/whole.h"

// The remould of a player: its steps, and what the complete ones change on the card.

namespace {

using Card = PlayerInstanceVo;
using Steps = PlayerUtil::Steps;
using remouldSteps::eachChange;

// The kind decides what getAddValue1 of a step means: a position, a bonus, a skill, a relation id,
// a player type, a skin or again a relation id. Skin changes nothing on the card here; it only
// matters for the progress of its step.
enum Change { Position = 1, RelationBonus, Skill, RelationPartner, PlayerType, Skin, RelationAttribute };

bool readSteps(int playerId, Steps& steps) {
  PlayerDataReform::getInstance()->getPlayerReformDataByPlayerId(playerId, steps);
  std::string ids;
  for (auto [position, step] : steps) ids += (ids.empty() ? "" : ",") + std::to_string(step.getReformId());
  PlayerDataReformAdd& bonuses = *PlayerDataReformAdd::getInstance();
  // One query takes the ids as a list such as 3,5,8, and is skipped for a player without steps,
  // whose list would be empty.
  if (!ids.empty()) bonuses.getPlayerReformAddDataDic(ids, steps);
  // Steps that the query above has missed: those behind a gap, and the second of two that share a bonus.
  for (auto [position, step] : steps)
    if (step.getId() != step.getReformId()) bonuses.getPlayerReformAddDataById(step.getReformId(), step);
  return !steps.empty();
}

// Returns the progress of a side step, whose position is 7 to 10.
int besideLevel(const Card& card, int position) {
  const int levels[] = {card.getReformLevel7(), card.getReformLevel8(), card.getReformLevel9(),
                        card.getReformLevel10()};
  return levels[position - 7];
}

}  // namespace

void PlayerUtil::getPlayerRemouldDic(const Card& card, Steps& steps, bool withSkins) {
  if (!readSteps(card.getPlayerId(), steps)) return;
  // The open status that the loop below reads has to be set first.
  remouldSteps::open(steps, card.getReformLevel(), card.getReformCount());
  for (int position = 7; position <= 12; ++position) {
    PlayerReformAddVo* step = steps.at(position);
    if (!step) continue;
    if (!step->getOpenStatus()) {
      step->setCurLevel(0);
      continue;
    }
    // Owning the skin fills its step, whatever progress the card has stored for it.
    if (withSkins && step->getMinType() == Skin && user().playerSkinDic.has(step->getAddValue1()))
      step->setCurLevel(step->getMaxLevel());
    // The test for completeness keeps the stored progress from overwriting a step that the skin
    // has just filled. Positions 11 and 12 have no stored progress and keep the level they had.
    if (position <= 10 && !remouldSteps::isComplete(*step)) step->setCurLevel(besideLevel(card, position));
  }
}

void PlayerUtil::updatePlayerDataAfterRemould(Card& card, const Steps& steps) {
  if (steps.empty()) return;
  remouldPlayerAddGrowType(card, steps);
  remouldPlayerSelfPosChange(card, steps);
  remouldPlayerEquipRelaAdd(card, steps);
  remouldPlayerSkillChange(card, steps);
  remouldPlayerEquipRelaChange(card, steps);
  remouldPlayerPlayerTypeChange(card, steps);
  remouldPlayerEquipRelaAddTypeChange(card, steps);
}

void PlayerUtil::remouldPlayerAddGrowType(Card& card, const Steps& steps) {
  const PlayerReformAddVo* last = card.getReformLevel() == 6 ? steps.at(6) : nullptr;
  // The sum starts from the value in PlayerData and not from the card, so a repeated call does not
  // raise the type twice.
  if (last && remouldSteps::isComplete(*last))
    card.setGrowType(PlayerData::getInstance()->getPlayerTypeById(card.getPlayerId()) + last->getMaxLevel());
}

void PlayerUtil::remouldPlayerSelfPosChange(Card& card, const Steps& steps) {
  eachChange(steps, Position, [&](const PlayerReformAddVo& step) { card.setSelfPosition(step.getAddValue1()); });
}

void PlayerUtil::remouldPlayerEquipRelaAdd(Card& card, const Steps& steps) {
  // The bonus is added to the relations of a fresh card of the same player. With 10 there and 5 in
  // the step, the card gets 15 however often this runs; adding to its own value would give 20 the
  // second time.
  eachChange(steps, RelationBonus, [&](const PlayerReformAddVo& step) {
    Card base;
    PlayerData::getInstance()->getPlayerInfoById(card.getPlayerId(), base);
    buildRelations(base);
    buildRelations(card);
    for (auto [id, relation] : base.relationDic)
      if (PlayerRelationVo* own = relation.getType() == 2 ? card.relationDic.at(id) : nullptr)
        own->setAddValue1(relation.getAddValue1() + step.getAddValue1());
  });
}

void PlayerUtil::remouldPlayerSkillChange(Card& card, const Steps& steps) {
  eachChange(steps, Skill, [&](const PlayerReformAddVo& step) { card.setSkillId1(step.getAddValue1()); });
}

void PlayerUtil::remouldPlayerEquipRelaChange(Card& card, const Steps& steps) {
  eachChange(steps, RelationPartner, [&](const PlayerReformAddVo& step) {
    buildRelations(card);
    PlayerRelationVo* relation = card.relationDic.at(step.getAddValue1());
    // For this kind getAddValue1 names the relation and getAddValue2 the new partner. Relations
    // between players are left alone.
    if (!relation || relation->getType() != 2) return;
    relation->setName(step.getDesc());
    relation->setRelation1Id(step.getAddValue2());
  });
}

void PlayerUtil::remouldPlayerPlayerTypeChange(Card& card, const Steps& steps) {
  eachChange(steps, PlayerType, [&](const PlayerReformAddVo& step) { card.setPlayerType(step.getAddValue1()); });
}

void PlayerUtil::remouldPlayerEquipRelaAddTypeChange(Card& card, const Steps& steps) {
  // Unlike the change of partner, this accepts a relation of either type.
  eachChange(steps, RelationAttribute, [&](const PlayerReformAddVo& step) {
    buildRelations(card);
    PlayerRelationVo* relation = card.relationDic.at(step.getAddValue1());
    if (!relation) return;
    relation->setAddType1Name(step.getDesc());
    relation->setAddType1(step.getAddValue2());
  });
}

bool PlayerUtil::isPlayerRemouldEnd(long long cardId) {
  const Card* card = user().playerDic.at(cardId);
  if (!card || card->getReformLevel() <= 5) return false;
  Steps steps;
  getPlayerRemouldDic(*card, steps, true);
  // A player without steps counts as not finished, so the empty dictionary is ruled out before
  // areComplete is asked.
  return !steps.empty() && remouldSteps::areComplete(steps);
}

void PlayerUtil::getPlayerTotalRemouldProp(const Card& card, IntDictionary& refund) {
  // These entries also act as a filter: a material with no entry in refund is not counted by
  // spend.
  for (const int item : item::kPlayerRemould) refund.set(item, make<Box<int>>(0));
  Steps steps;
  PlayerDataReform::getInstance()->getPlayerReformDataByPlayerId(card.getPlayerId(), steps);
  // One query for each step, since several steps can share a bonus.
  for (auto [position, step] : steps)
    PlayerDataReformAdd::getInstance()->getPlayerReformAddDataById(step.getReformId(), step);
  const auto spend = [&](const PlayerReformAddVo& step, int times) {
    if (Box<int>* sum = refund.at(step.getPropId1())) sum->value += step.getPropNum1() * times;
    if (Box<int>* sum = refund.at(step.getPropId2())) sum->value += step.getPropNum2() * times;
  };
  // Finished steps count with their maximum and the current one with the count. At level 3 with
  // count 2, maxima of 5 and a price of 7, steps 1 to 3 add 35, 35 and 14; of the 84 spent, 30
  // percent is 25.2, and 25 come back.
  for (int position = 1; position <= 10; ++position) {
    const PlayerReformAddVo* step = steps.at(position);
    if (!step) continue;
    if (position > 6)
      spend(*step, std::max(besideLevel(card, position), 0));
    else if (position <= card.getReformLevel())
      spend(*step, position < card.getReformLevel() ? step->getMaxLevel() : card.getReformCount());
  }
  for (const int item : item::kPlayerRemould)
    refund.at(item)->value = toWhole(std::floor(refund.at(item)->value * 0.3));
}

bool PlayerUtil::isRemouldPlayer(int playerId) {
  if (playerId <= 0) return false;
  Steps steps;
  PlayerDataReform::getInstance()->getPlayerReformDataByPlayerId(playerId, steps);
  return !steps.empty();
}

bool PlayerUtil::isNewRemouldPlayer(int playerId) {
  // Ids of 0 or below are answered without a query.
  if (playerId <= 0) return false;
  Dictionary<PlayerNewReformVo> options;
  PlayerDataReform::getInstance()->getPlayerNewReformDataByPlayerId(playerId, options);
  return !options.empty();
}
