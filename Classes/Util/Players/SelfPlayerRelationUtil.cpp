/*
 * Adds up the bonuses that the lineup brings to a player, and picks the relation to show for him.
 * Partners are checked by id against the club's lineup; stages are looked up by player id and
 * stage number, but remould choices by card id. percents() gathers the stages and the remould
 * relation in tenths of a percent; relationPercents() turns these into percent and adds the card's
 * own relations, the kit and the club skills. It and getPivRelationDic() first build the card's
 * relations if there are none.
 */
#include "Util/Players/SelfPlayerRelationUtil.h"

#include "Data/Growth/PlayerDataReform.h"
#include "Data/Players/PlayerDataItem.h"
#include "Data/Players/PlayerRelation.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Power/PlayerPower.h"
#include "Util/Team/Squad.h"
#include "Util/Team/UserData.h"
#include "engine/base/single.h"

namespace {

using Stage = SelfPlayerRelationVo;
constexpr int kFirstLevel = 23, kSecondLevel = 65;  // team levels that open the stages
constexpr int kRemouldStage = 7;                    // stage of the remould that brings a relation of its own

const Stage* stageOf(int playerId, int stage) { return user().playerRelationDic.at(pairKey(playerId, stage)); }

// A stage can have an entry without a relation, so the entry alone does not make it bound.
bool isBound(const Stage* stage) { return stage && stage->getRelationId() > 0; }

bool arePartnersThere(const PlayerRelationVo& r) {
  return SelfPlayerRelationUtil::getInstance()->isRelationEnabled(
      r.getRelation1Id(), r.getRelation2Id(), r.getRelation3Id(), r.getRelation4Id(), r.getRelation5Id(), 0);
}

// Returns the choice that the user has made for the relation from the remould, and stores that relation. Returns null
// if there is no choice, or if a partner is missing in the lineup.
const ReformUserVo* remouldRelation(int playerId, long long instanceId, PlayerRelationVo& relation) {
  const auto* choices = user().playerReformAddDic.at(instanceId);
  if (!choices) return nullptr;
  Dictionary<PlayerNewReformVo> options;
  PlayerDataReform::getInstance()->getPlayerNewReformDataByPlayerId(playerId, options);
  const PlayerNewReformVo* option = options.at(kRemouldStage);
  const ReformUserVo* choice = option ? choices->at(pairKey(kRemouldStage, option->getAddValue1())) : nullptr;
  if (!choice) return nullptr;
  // The relation is filled before its partners are checked, so callers may use it only if the
  // result is not null.
  PlayerRelation::getInstance()->getInfoByRelationId(option->getAddValue1(), relation);
  return arePartnersThere(relation) ? choice : nullptr;
}

}  // namespace

SelfPlayerRelationUtil* SelfPlayerRelationUtil::getInstance() { return single<SelfPlayerRelationUtil>(); }

bool SelfPlayerRelationUtil::isRelationEnabled(int a, int b, int c, int d, int e, int f) {
  const int ids[] = {a, b, c, d, e, f};
  // Each id above 0 counts as missing until a lineup player with that id takes one off, so the ids
  // have to differ. For 7, 9 and four zeros the count starts at 2 and reaches 0 only if both 7 and
  // 9 are there.
  auto missing = std::ranges::count_if(ids, [](int id) { return id > 0; });
  for (auto [position, player] : clubSquad().lineup())
    if (player.getPlayerId() > 0 && std::ranges::find(ids, player.getPlayerId()) != std::end(ids)) --missing;
  return missing == 0;
}

const Stage* SelfPlayerRelationUtil::getPlayerRelationWithPlayerId(int playerId, int relationId) {
  // Stage 1 is tried first and wins if both stages hold the relation.
  for (const int stage : {1, 2})
    if (const Stage* found = stageOf(playerId, stage); found && found->getRelationId() == relationId) return found;
  return nullptr;
}

bool SelfPlayerRelationUtil::isCanCombine(int playerId) {
  const Stage *first = stageOf(playerId, 1), *second = stageOf(playerId, 2);
  // Below level 65 the second stage is locked, so only the first can be free.
  if (user().teamInfo.getLevel() < kSecondLevel) return !isBound(first);
  return !isBound(first) || !isBound(second);
}

bool SelfPlayerRelationUtil::isCanWash(int playerId) {
  return isBound(stageOf(playerId, 1)) || (user().teamInfo.getLevel() >= kSecondLevel && isBound(stageOf(playerId, 2)));
}

int SelfPlayerRelationUtil::getPlayerRelationStatus(int playerId, int stage) {
  if (stage != 1 && stage != 2) return 0;
  // At level 40, stage 1 gives 2 or 3 depending on its relation, while stage 2 gives 1 whatever it
  // holds.
  if (user().teamInfo.getLevel() < (stage == 1 ? kFirstLevel : kSecondLevel)) return 1;
  return isBound(stageOf(playerId, stage)) ? 2 : 3;
}

int SelfPlayerRelationUtil::getPercentByRelation(long long instanceId, int kind) {
  const PlayerInstanceVo* player = user().playerDic.at(instanceId);
  return player ? percents(*player).of(kind) : 0;
}

power::Kinds<int> SelfPlayerRelationUtil::percents(const PlayerInstanceVo& player) {
  power::Kinds<int> sums{};
  // A card at position 0 gets no bonuses, even if all partners are in the lineup.
  if (player.getPosition() == 0) return sums;
  const int playerId = player.getPlayerId();
  const bool honour = player.getHonourStaus() == 1;
  // In tenths of a percent: 50 adds 5 percent and 100 adds 10, and one player can get both.
  const int extra =
      (PlayerUtil::getInstance()->getHasFetterAdd(playerId) ? 50 : 0) + (honour && player.getHonorId() > 0 ? 100 : 0);
  for (const int number : {1, 2, 3}) {
    const Stage* stage = stageOf(playerId, number);
    const SelfRelationListVo* group = isBound(stage) ? user().relationDic.at(stage->getRelationId()) : nullptr;
    if (!group || !isRelationEnabled(group->getPlayerId1(), group->getPlayerId2(), group->getPlayerId3(),
                                     group->getPlayerId4(), group->getPlayerId5(), group->getPlayerId6()))
      continue;
    // The extra goes to the first bonus of each active stage, not to the second. With a value of
    // 120, increases of 10 and 5 and an extra of 50, the first kind gains 185, which is 18.5
    // percent.
    sums.add(stage->getAddType1(), stage->getAddValue1() + stage->getAdd1() + stage->getClubAdd1() + extra);
    sums.add(stage->getAddType2(), stage->getAddValue2() + stage->getAdd2() + stage->getClubAdd2());
  }
  // A card that has a relation with players does not also get the one from the remould. This reads
  // relationDic as it stands, which is why relationPercents() fills it before calling percents().
  for (auto [id, relation] : player.relationDic)
    if (relation.getType() == 1 && relation.getRelationId() > 0) return sums;
  // The remould choices of a bound honour player are stored under the card he is bound to, so both
  // the player id and the card id come from that binding.
  const bool bound = honour && player.getBindPlayer() > 0;
  PlayerRelationVo relation;
  const ReformUserVo* remould =
      bound ? remouldRelation(player.getBindPlayer(), PlayerUtil::getInstance()->getBindBasePlayerId(player.getId()),
                              relation)
            : remouldRelation(playerId, player.getId(), relation);
  // The chosen value is in whole percent, so 3 becomes 30 to match the tenths of the other sums.
  if (remould) sums.add(remould->getAddValue2(), remould->getAddValue3() * 10);
  return sums;
}

std::string SelfPlayerRelationUtil::getAddString(int active, int itemId, int value, int upgrade, int club, int favour,
                                                 int honour) {
  PlayerDataItemVo item;
  PlayerDataItem::getInstance()->getDataItemById(itemId, item);
  if (item.getId() < 1) return "";
  std::string text = formatted("%s+%.1lf%%", item.getItemName(), value / 10.0);
  if (active <= 0) return text;
  const auto add = [&](double percent) { text += formatted("(+%.1lf%%)", percent); };
  // An honour bonus replaces the upgrade instead of adding to it. Honour and favour are whole
  // percents, the other values tenths: 125 with upgrade 20, club 5 and favour 5 ends in
  // "+12.5%(+2.0%)(+0.5%)(+5.0%)".
  if (honour >= 1)
    add(honour);
  else if (upgrade >= 1)
    add(upgrade / 10.0);
  if (club > 0) add(club / 10.0);
  if (favour > 0) add(favour);
  return text;
}

// ---- relations and other bonuses that the team brings to a player of the lineup

UserData::Kinds<double> UserData::relationPercents(long long instanceId) {
  const Card* player = playerDic.at(instanceId);
  return player ? power::relationPercents(*this, *player) : Kinds<double>{};
}

power::Kinds<double> power::relationPercents(UserData& club, const PlayerInstanceVo& shown) {
  Kinds<double> sums{};
  // Position and stages come from the club's own card with this id, so a card the club does not
  // have gets zeros.
  PlayerInstanceVo* player = club.playerDic.at(shown.getId());
  if (!player || player->getPosition() == 0) return sums;
  PlayerUtil* players = PlayerUtil::getInstance();
  if (player->relationDic.empty()) players->getPlayerRelation(player->getPlayerId(), *player);
  const Kinds<int> own = SelfPlayerRelationUtil::getInstance()->percents(*player);
  for (int kind = 5; kind <= 16; ++kind) sums.add(kind, own.of(kind) / 10.0);
  // Relations on the card passed in take precedence over those of the club's card, and only active
  // ones count.
  for (auto [id, relation] : shown.relationDic.empty() ? player->relationDic : shown.relationDic) {
    if (!players->isRelationEnabled(shown.getId(), relation)) continue;
    sums.add(relation.getAddType1(), relation.getAddValue1());
    sums.add(relation.getAddType2(), relation.getAddValue2());
  }
  // The kit gives the same percentage to all kinds, so it is computed once, outside the loop.
  const double kit = club.getPercentByCloth(*player);
  for (int kind = 5; kind <= 16; ++kind) {
    sums.add(kind, club.getPercentByClubSkill(player, kind));
    sums.add(kind, kit);
  }
  return sums;
}

Dictionary<PlayerRelationVo> UserData::getPivRelationDic(long long instanceId) {
  Dictionary<PlayerRelationVo> shown;
  Card* player = playerDic.at(instanceId);
  if (!player || player->getPosition() == 0) return shown;
  PlayerUtil* players = PlayerUtil::getInstance();
  if (player->relationDic.empty()) players->getPlayerRelation(player->getPlayerId(), *player);
  auto most = 0L;
  for (auto [id, relation] : player->relationDic) {
    if (relation.getType() != 1 || !players->isRelationEnabled(instanceId, relation)) continue;
    const int ids[] = {relation.getRelation1Id(), relation.getRelation2Id(), relation.getRelation3Id(),
                       relation.getRelation4Id(), relation.getRelation5Id()};
    const auto partners = std::ranges::count_if(ids, [](int partner) { return partner != 0; });
    // Only a smaller count is skipped, so on a tie the later relation wins: with 2, 3 and 3
    // partners, the third is kept.
    if (partners < most) continue;
    most = partners;
    shown.set(1, Ref(&relation));
  }
  auto remould = make<PlayerRelationVo>();
  // An active remould relation replaces the one found above, since both use the key 1; the result
  // has one entry at most.
  if (remouldRelation(player->getPlayerId(), player->getId(), *remould)) {
    // The entry should name a partner and not the player himself: for player 7, the ids 7 and 9
    // become 9 and 0.
    if (remould->getRelation1Id() == player->getPlayerId()) remould->setRelation1Id(remould->getRelation2Id());
    remould->setRelation2Id(0);
    shown.set(1, remould);
  }
  return shown;
}
