/*
 * Reads and writes the senior remould of a card, which is kept as one text of groups divided by #,
 * and applies its effects. The first group carries level and count; the later ones hold what was
 * chosen for equipment, partner, skill and relation. getPlayerSeniorRemouldDic turns the text into
 * steps, and the update methods then take the amounts from the steps but the choices from the
 * text, so both must belong to the same card. Attributes chosen for skins are stored apart, in a
 * dictionary of the user.
 */
#include "Data/Growth/PlayerDataReformSenior.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/PlayerDataItem.h"
#include "Data/Players/PlayerRelation.h"
#include "Data/Players/PlayerSkin.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Players/RemouldSteps.h"
#include "Util/Players/SeniorText.h"
#include "Util/Team/UserData.h"

// The senior remould of a player, and the attributes chosen for its skins.

namespace {

using Card = PlayerInstanceVo;
using remouldSteps::eachChange;

enum SeniorChange {
  FirstEquipment = 10,
  SecondEquipment = 20,
  SecondPartner = 30,
  SeniorSkill = 40,
  FirstPlayers = 50
};
// The numbers are handed to relationOf, which expects players below 5 and equipment from 5 on.
enum Column { PlayersColumn = 0, FirstColumn = 5, SecondColumn = 6 };  // of the player's relations

std::string choiceKey(const Card& card, int playerId, int skinId) {
  return card.getUid() + "-" + config::keyOf(playerId, skinId);
}

// Returns whether the skin from the remould counts: the card has it, and both of its attributes are chosen.
bool isSkinChosen(const Card& card) {
  constexpr int kSkinStep = 10, kSkin = 6;
  const UserData& club = user();
  PlayerUtil::Steps steps;
  PlayerUtil::getInstance()->getPlayerRemouldDic(card, steps, true);
  const PlayerReformAddVo* step = steps.at(kSkinStep);
  // The side step at position 10 does not have to be a skin for each player, so its kind is
  // checked before its value is used as a skin id.
  if (!step || step->getMinType() != kSkin) return false;
  const PlayerSkinDataVo* skin = club.playerSkinDic.at(step->getAddValue1());
  if (!skin) return false;
  const std::string key = choiceKey(card, card.getPlayerId(), skin->getSkinId());
  return club.seniorRemouldDic.has(key + "-1") && club.seniorRemouldDic.has(key + "-2");
}

void setAttribute(PlayerRelationVo& relation, int kind) {
  relation.setAddType1(kind);
  relation.setAddType1Name(PlayerDataItem::getInstance()->nameOf(kind));
}

}  // namespace

// Returns the index at which a group starts: in 1-2#3-4#5-6, group 2 starts at 8. When no further
// separator is found the index falls back to 0, so group 3 gives 0 there, the same as group 0. The
// check text only has to be non-empty.
int PlayerUtil::getSeniorSubStrFromIdx(int group, const std::string& check, const std::string& text) {
  if (check.empty() || text.empty()) return 0;
  size_t at = 0;
  for (; group > 0; --group) {
    const size_t end = text.find('#', at);
    at = end == text.npos ? 0 : end + 1;
  }
  return static_cast<int>(at);
}

// The result has either two entries, level at 0 and count at 1, or none. Callers test for a count
// of 2 before they read it.
void PlayerUtil::getSeniorRemouldLevelAndCount(const std::string& text, IntDictionary& levelAndCount) {
  levelAndCount.clear();
  const auto groups = seniorText::groups(text);
  if (groups.empty() || !seniorText::chosen(text, 0)) return;
  const auto [level, count] = seniorText::levelAndCount(text);
  levelAndCount.set(0, make<Box<int>>(level));
  levelAndCount.set(1, make<Box<int>>(count));
}

// Replaces length characters from position on. In 1-2#3-4, the part 5-6 at position 4 with length
// -1 gives 1-2#5-6. A position outside the text changes nothing.
void PlayerUtil::setSeniorRemouldData(Card& card, const std::string& part, int position, int length) {
  std::string text = card.getReformSenior();
  if (position < 0 || static_cast<size_t>(position) >= text.size()) return;
  // Callers measure a group up to the next separator, so the length of the last group is negative.
  const size_t size = length < 0 ? text.npos : static_cast<size_t>(length);
  card.setReformSenior(text.replace(static_cast<size_t>(position), size, part));
}

void PlayerUtil::getPlayerSeniorRemouldDic(const Card& card, Steps& steps) {
  const int type = PlayerDataReformSenior::getInstance()->getSeniorPlayerType(card.getPlayerId());
  if (type <= 0) return;
  PlayerDataReformSenior::getInstance()->getReformSeniorDataByType(type, steps);
  const auto groups = seniorText::groups(card.getReformSenior());
  const auto [level, count] = groups.empty() ? std::pair(0, 0) : seniorText::levelAndCount(card.getReformSenior());
  // The loop below relies on the open status, so the steps are opened first.
  remouldSteps::open(steps, level, count);
  for (int position = 7; position <= 12; ++position) {
    PlayerReformAddVo* step = steps.at(position);
    if (!step) continue;
    // Positions 7 to 11 read groups 1 to 5, so a text with groups needs at least six of them;
    // 0-0-0 marks a group without a choice. Position 12 has no group and depends on the skin of
    // the ordinary remould. The level becomes 1 or 0.
    const bool done = step->getOpenStatus() &&
                      (position == 12 ? isRemouldPlayer(card.getPlayerId()) && isSkinChosen(card)
                                      : !groups.empty() && groups[static_cast<size_t>(position - 6)] != "0-0-0");
    step->setCurLevel(done);
  }
}

void PlayerUtil::updatePlayerSeniorDataAfterRemould(Card& card, const Steps& steps) {
  if (steps.empty()) return;
  seniorRemouldPlayerAddGrowType(card, steps);
  seniorRemouldPlayerSkillChange(card, steps);
  seniorRemouldPlayerEquipRelaAdd(card, steps);
  seniorRemouldPlayerEquipRelaChange(card, steps);
  seniorRemouldPlayerRelationChange(card, steps);
}

void PlayerUtil::seniorRemouldPlayerAddGrowType(Card& card, const Steps& steps) {
  IntDictionary progress;
  getSeniorRemouldLevelAndCount(card.getReformSenior(), progress);
  // The count of 2 guards the reading of entry 0, which is absent when nothing has been chosen.
  const PlayerReformAddVo* last = progress.count() == 2 && progress.at(0)->value == 6 ? steps.at(6) : nullptr;
  if (!last || !remouldSteps::isComplete(*last)) return;
  // Players who also have the ordinary remould get a fixed 2. The sum starts from PlayerData, so
  // repeated calls do not pile up.
  const int more = isRemouldPlayer(card.getPlayerId()) ? 2 : last->getMaxLevel();
  card.setGrowType(PlayerData::getInstance()->getPlayerTypeById(card.getPlayerId()) + more);
}

void PlayerUtil::seniorRemouldPlayerSkillChange(Card& card, const Steps& steps) {
  eachChange(steps, SeniorSkill, [&](const PlayerReformAddVo&) {
    if (const auto skill = seniorText::chosen(card.getReformSenior(), 4)) card.setSkillId1(*skill);
  });
}

void PlayerUtil::seniorRemouldPlayerEquipRelaAdd(Card& card, const Steps& steps) {
  const auto change = [&](int kind, int column, int group) {
    eachChange(steps, kind, [&](const PlayerReformAddVo& step) {
      buildRelations(card);
      PlayerRelationVo* relation = relationOf(card, column);
      const auto attribute = seniorText::chosen(card.getReformSenior(), group);
      if (!relation || !attribute) return;
      setAttribute(*relation, *attribute);
      // The value is replaced and not added to, so applying the steps again gives the same card.
      relation->setAddValue1(step.getAddValue1());
    });
  };
  change(FirstEquipment, FirstColumn, 1);
  change(SecondEquipment, SecondColumn, 2);
}

void PlayerUtil::seniorRemouldPlayerEquipRelaChange(Card& card, const Steps& steps) {
  eachChange(steps, SecondPartner, [&](const PlayerReformAddVo&) {
    buildRelations(card);
    PlayerRelationVo* relation = relationOf(card, SecondColumn);
    const auto partner = seniorText::chosen(card.getReformSenior(), 3);
    if (!relation || !partner) return;
    relation->setRelation1Id(*partner);
    relation->setName(PlayerRelation::getInstance()->getNameByRelationId1(*partner));
  });
}

void PlayerUtil::seniorRemouldPlayerRelationChange(Card& card, const Steps& steps) {
  // The relations are built even if no step applies, unlike in the two methods above.
  buildRelations(card);
  eachChange(steps, FirstPlayers, [&](const PlayerReformAddVo&) {
    PlayerRelationVo* relation = relationOf(card, PlayersColumn);
    const std::string& text = card.getReformSenior();
    // Cuts off the last group, which then counts as group 0 of the shorter text. Without a
    // separator rfind gives npos, and npos + 1 is 0, so the whole text is taken.
    const auto attribute = seniorText::chosen(text.substr(text.rfind('#') + 1), 0);
    if (relation && relation->getRelationId() > 0 && attribute) setAttribute(*relation, *attribute);
  });
}

bool PlayerUtil::isPlayerSeniorRemouldEnd(long long cardId) {
  const Card* card = user().playerDic.at(cardId);
  if (!card) return false;
  IntDictionary progress;
  getSeniorRemouldLevelAndCount(card->getReformSenior(), progress);
  if (progress.count() != 2 || progress.at(0)->value <= 5) return false;
  Steps steps;
  getPlayerSeniorRemouldDic(*card, steps);
  return !steps.empty() && remouldSteps::areComplete(steps);
}

bool PlayerUtil::isSeniorReformPlayer(int playerId) {
  return playerId > 0 && PlayerDataReformSenior::getInstance()->getIsSeniorPlayer(playerId);
}

void PlayerUtil::seniorRemouldPlayerSkinChange(const Card& card, PlayerSkinVo& skin,
                                               const TextDictionary<Box<int>>* choices) {
  if (!choices) choices = &user().seniorRemouldDic;
  if (skin.getId() <= 0 || choices->empty()) return;
  // An honour card bound to a player looks up the choices under that player's id and not its own.
  const bool bound = card.getHonourStaus() == 1 && card.getBindPlayer() > 0;
  const std::string key = choiceKey(card, bound ? card.getBindPlayer() : card.getPlayerId(), skin.getId());
  // The two attributes are independent; one without a choice keeps the value the skin came with.
  if (const Box<int>* kind = choices->at(key + "-1")) skin.setAddType1(kind->value);
  if (const Box<int>* kind = choices->at(key + "-2")) skin.setAddType2(kind->value);
}
