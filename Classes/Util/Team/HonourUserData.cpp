/*
 * Rates a squad whose players are changed by the buffs of the team and of the players themselves.
 * recompute() gathers these buffs into shared bonuses and then rates each player, so it has to run
 * again after the squad or its buffs change. powerOf() does the calculation without storing
 * anything; calcPlayerZhanli() stores the outcome in the player, and powerAt() just returns it.
 */
#include "Util/Team/HonourUserData.h"

#include <numeric>

#include "Util/Players/PlayerUtil.h"
#include "Util/Players/TacticalCards.h"
#include "Util/Power/PlayerPower.h"

struct HonourUserData::Power {
  power::Kinds<int> raised{};
  int all = 0;                 // power without injury, at a position that suits him
  float wound = 1, suits = 1;  // shares that his injury and his position leave
  // With a total of 1000, an injury share of 0.5 and a position share of 0.8, this gives 400.
  int placed() const { return power::whole(static_cast<float>(all) * wound * suits); }
};

void HonourUserData::purgeSelf() {
  SquadData::purgeSelf();
  mTeamValue = 0;
  for (tactical::Buffs* buffs : {&teamBuffDic, &teamBuffProArray, &playerBuffDic}) buffs->clear();
  buffAddDic.clear();
  buffAddProDic.clear();
}

Squad::Kit HonourUserData::kit() const { return {user().teamInfo.getClub(), user().clothInfo.getDebrisId()}; }
const Dictionary<SubPosVo>& HonourUserData::benchPlaces() { return user().subPositionDic; }

void HonourUserData::recompute() {
  regroup();
  playerBuffDic = tactical::parseBatterPlayerBuffData(playerDic);
  // The bonuses are gathered anew, so none may remain from players or buffs that have gone.
  buffAddDic.clear();
  buffAddProDic.clear();
  for (auto [id, buff] : teamBuffDic) tactical::parseBuffAddData(buff, buffAddDic, tactical::kTeam);
  for (auto [id, buff] : playerBuffDic)
    if (buff.getMinType() > tactical::kTeamTypes) tactical::parseBuffAddData(buff, buffAddDic, tactical::kPlayers);
  for (auto [id, buff] : teamBuffProArray)
    if (buff.getMinType() == tactical::kTacticType) tactical::parseBuffAddData(buff, buffAddProDic, tactical::kTactics);
  // This value is the same for the whole squad, so it is calculated once before the loop.
  const int value = tactical::powerOf(getTeamValue());
  for (auto [id, player] : playerDic) {
    player.setHonourValue(value);
    tactical::calcHonourPlayerDataItem(player);
    PlayerUtil::calcLineRatings(player);
    calcPlayerZhanli(player);
  }
}

// A starter gets the squad's buffs that fit his line and his type; a substitute gets only the tactics among his own
// buffs. Both get the buffs of their present state. An attribute is then (value + points) x (1 + rate).
HonourUserData::Power HonourUserData::powerOf(const Player& player, int formationId) const {
  const std::string& formation = user().formationName(formationId);
  const int place = player.getPosition(), line = isStarter(place) ? power::linesOf(formation).at(place) : 0;
  tactical::Added added;
  const auto add = [&](const tactical::Bonuses& bonuses) { added.add(bonuses, line, player.getHonourPlayerType()); };
  tactical::Bonuses own;
  if (isStarter(place)) {
    add(buffAddDic);
    add(buffAddProDic);
  } else {
    for (auto [id, buff] : tactical::parsePlayerBuffData(player.getHonourBuff()))
      if (buff.getMinType() == tactical::kTacticType) tactical::parseBuffAddData(buff, own, tactical::kPlayers);
    add(own);
    // The container is used again for the buffs of the present state. Without clearing it, the
    // substitute's tactics would be added twice.
    own.clear();
  }
  for (auto [id, buff] : tactical::parsePlayerGetBuffAddData(player.getHonourStatusBuff()))
    tactical::parseBuffAddData(buff, own, tactical::kPlayers);
  add(own);

  Power result;
  const power::Kinds<int> attributes = power::attributesOf(player);
  // The rates are in thousandths. An attribute of 100 with 20 points and a rate of 250 becomes 120
  // x 1.25 = 150. Points and rates for all attributes are added to those of the single kind.
  for (const int kind : power::kKinds)
    result.raised.add(kind,
                      power::whole(static_cast<float>(attributes.of(kind) + added.points.of(kind) + added.allPoints) *
                                   (static_cast<float>(added.rates.of(kind) + added.allRate) / 1000 + 1)));
  result.all = std::accumulate(result.raised.begin(), result.raised.end(), 0);
  result.wound = power::percent(woundRate(player));
  result.suits = power::percent(power::positionRate(player.getSelfPosition(), place, formation));
  return result;
}

int HonourUserData::calcPlayerZhanli(Player& player) {
  static constexpr std::pair<int, int Player::*> kShown[] = {
      {5, &Player::mAddShemen},  {6, &Player::mAddGuoren},     {7, &Player::mAddChuanqiu}, {8, &Player::mAddJiewei},
      {9, &Player::mAddDingren}, {10, &Player::mAddQiangduan}, {14, &Player::mAddPujiu},   {15, &Player::mAdd1VS1}};
  const Power own = powerOf(player, getFormationId());
  const power::Kinds<int> attributes = power::attributesOf(player);
  // The difference from the plain attribute, after injury and position, can be negative: a raised
  // value of 120 at an injury share of 0.5 is 60, which against 100 gives -40.
  for (const auto& [kind, field] : kShown)
    player.*field = power::whole(own.suits * (own.wound * static_cast<float>(own.raised.of(kind))) -
                                 static_cast<float>(attributes.of(kind)));
  // The stored power leaves out injury and position, while the rating includes both.
  player.setZhanLi(own.all);
  player.setZonghe(power::rating(own.placed()));
  return player.getZonghe();
}

// The position and the set bonus are not used. powerOf() takes the position from the player's
// record, so he has to stand there already when this is called.
int HonourUserData::powerAt(Player& player, int, int formationId, int) { return powerOf(player, formationId).placed(); }
