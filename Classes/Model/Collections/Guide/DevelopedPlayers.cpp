/*
 * Works out which players can have each kind of development and what they look like once it is
 * complete. The constructor loads the data that all kinds share; positions() selects the players
 * and their final positions, and list() turns these into new player objects with the developed
 * stars and skin. develop() then does the costlier part for a single player: level, steps,
 * relations, skill and the final figures.
 */
#include "Model/Collections/Guide/DevelopedPlayers.h"

#include "Data/Growth/PlayerDataReform.h"
#include "Data/Growth/PlayerDataReformAdd.h"
#include "Data/Players/SkillData.h"
#include "Util/Helpers/Util.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace {

constexpr int kDevelopedStars = 7, kDevelopedLevel = 70, kRemouldSkinType = 2;

// Puts the player at the end of the normal remould: six main steps and one in each of the levels 7
// to 10. The steps are collected only after these values are set, and then applied to his data.
void completeRemould(PlayerInstanceVo& player) {
  constexpr int kMainSteps = 6;
  PlayerUtil& util = *PlayerUtil::getInstance();
  player.setReformLevel(kMainSteps);
  player.setReformCount(1);
  player.setReformLevel7(1);
  player.setReformLevel8(1);
  player.setReformLevel9(1);
  player.setReformLevel10(1);
  PlayerUtil::Steps steps;
  util.getPlayerRemouldDic(player, steps, true);
  util.updatePlayerDataAfterRemould(player, steps);
}

void completeSeniorRemould(PlayerInstanceVo& player) {
  PlayerUtil& util = *PlayerUtil::getInstance();
  // Has to be set before the steps are collected from the player below.
  player.setReformSenior("6-1-0#10-0-30#20-0-30#0-0-0#0-0-0#0-0-0");
  PlayerUtil::Steps steps;
  util.getPlayerSeniorRemouldDic(player, steps);
  util.seniorRemouldPlayerAddGrowType(player, steps);
}

void perfectRelationsAndSkill(PlayerInstanceVo& player) {
  constexpr int kWithEquipment = 2, kBestBonus = 30, kBestQuality = 9;
  // Relations are loaded only for a player who has none yet; those already present are kept and
  // raised below.
  if (player.relationDic.empty()) PlayerUtil::getInstance()->getPlayerRelation(player.getPlayerId(), player);
  for (auto [id, relation] : player.relationDic)
    if (relation.getType() == kWithEquipment) relation.setAddValue1(kBestBonus);
  SkillVo skill, best;
  SkillData::getInstance()->getSkillDataById(player.getSkillId1(), skill);
  // A first skill of quality 9 or more stays. A weaker one gives way to the skill of quality 9
  // with the same add type.
  if (skill.getQuality() >= kBestQuality) return;
  SkillData::getInstance()->getSkillDataByAddTypeAndQuality(skill.getAddType(), kBestQuality, best);
  // Without a valid id from the search, the player keeps his own skill.
  if (best.getId() > 0) player.setSkillId1(best.getId());
}

}  // namespace

// The kinds overlap for the first two: state 2 counts as reached for Remould and Senior, state 1
// for Remould only. States 3 and 4 each belong to a single kind, Reform and Breach.
bool DevelopedPlayers::isReached(Kind kind, int handbookState) {
  constexpr int kSenior = 2, kReformed = 3, kBreached = 4;
  switch (kind) {
    case Remould:
      return handbookState <= kSenior;
    case Senior:
      return handbookState == kSenior;
    case Reform:
      return handbookState == kReformed;
    case Breach:
      return handbookState == kBreached;
  }
  return false;
}

// Looks for the effect that changes the position and returns its value, or "otherwise" if there is
// none. With "3-20#8-4" the second pair begins with 8, so the result is 4. If several pairs begin
// with 8, the last one counts.
int DevelopedPlayers::breachPosition(std::string_view effects, int otherwise) {
  constexpr int kPosition = 8;
  for (const std::vector<int>& effect : Util::numbers(effects, "#", "-", 2))
    if (effect[0] == kPosition) otherwise = effect[1];
  return otherwise;
}

DevelopedPlayers::DevelopedPlayers() {
  PlayerData::getInstance()->getAllPlayerIds(all_);
  PlayerSkin::getInstance()->getPlayerSkinByType(kRemouldSkinType, remouldSkins_);
  Dictionary<BreachLevelInfoVo> stages;
  CommonBreachInfo::getInstance()->getAllBreachInfo(stages);
  // Keeps the highest stage of each player, whatever the order of the data: of the stages 1, 3 and
  // 2, the 3 remains.
  for (auto [id, stage] : stages)
    if (const BreachLevelInfoVo* kept = lastBreaches_.at(stage.getPlayerId());
        !kept || kept->getStage() < stage.getStage())
      lastBreaches_.set(stage.getPlayerId(), Ref(&stage));
}

// Returns all players who can have the development, by id, with the position that each plays afterwards.
IntDictionary DevelopedPlayers::positions(Kind kind) const {
  // Only the containers for the requested kind are filled. The others stay empty, so their lookups
  // in the loop find nothing and leave the position alone.
  IntDictionary ids, found;
  PlayerDataReformAdd::Steps steps;
  Dictionary<PlayerNewReformVo> options;
  if (kind == Remould) PlayerData::getInstance()->getRemouldPlayerId(ids);
  if (kind == Senior) PlayerData::getInstance()->getHighRemouldPlayerId(ids);
  if (kind == Remould || kind == Senior) PlayerDataReformAdd::getInstance()->getPlayerAllReformPosData(steps);
  if (kind == Reform) {
    PlayerDataReform::getInstance()->getAllReformPlayerIds(ids);
    PlayerDataReform::getInstance()->getAllPosPlayerIds(options);
  }
  for (auto [id, player] : all_) {
    const BreachLevelInfoVo* breach = kind == Breach ? lastBreaches_.at(id) : nullptr;
    // For Breach, ids is empty and a breach record alone admits the player; for the other kinds,
    // breach is null and ids decides.
    if (!breach && !ids.has(id)) continue;
    int position = player.getSelfPosition();
    if (const PlayerReformAddVo* step = steps.at(id)) position = step->getAddValue1();
    if (const PlayerNewReformVo* option = options.at(id)) position = toInt(option->getAddValue2());
    // The position found so far is the fallback for a breach that doesn't change it.
    if (breach) position = breachPosition(breach->getCounterStr(), position);
    found.set(id, make<Box<int>>(position));
  }
  return found;
}

std::vector<PlayerInstanceVo> DevelopedPlayers::list(Kind kind) const {
  std::vector<PlayerInstanceVo> players;
  const IntDictionary found = positions(kind);
  for (auto [id, position] : found) {
    // The ids in "found" come from all_, so this lookup can't fail. The reference is valid only
    // until the next emplace_back().
    PlayerInstanceVo& player = players.emplace_back(*all_.at(id));
    player.setSelfPosition(position.value);
    player.setStar(kDevelopedStars);
    if (const PlayerSkinVo* skin = remouldSkins_.at(id)) player.setSkinId(skin->getId());
  }
  return players;
}

void DevelopedPlayers::develop(Kind kind, PlayerInstanceVo& player) const {
  PlayerUtil& util = *PlayerUtil::getInstance();
  const int id = player.getPlayerId();
  player.setLevel(kDevelopedLevel);
  if (kind == Reform) {
    // Adds to the present value, so a second call for the same object would raise it again.
    player.setGrowType(player.getGrowType() + 1);
    perfectRelationsAndSkill(player);
  } else if (kind == Breach) {
    if (const BreachLevelInfoVo* breach = lastBreaches_.at(id))
      util.updateBreachPlayerData(breach->getCounterStr(), player);
  } else if (util.isRemouldPlayer(id)) {
    completeRemould(player);
    // The senior remould builds on the normal one, which is completed first. A player without a
    // senior remould stops there.
    if (kind == Senior && util.isSeniorReformPlayer(id)) {
      completeSeniorRemould(player);
      perfectRelationsAndSkill(player);
    }
  }
  // Both calculations come last so that they work on the final level, steps, relations and skill.
  util.calcPlayerDataItem(player);
  user().calcRemouldPlayerZhanli(player);
}
