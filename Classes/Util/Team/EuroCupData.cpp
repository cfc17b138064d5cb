/*
 * Manages and rates the squad of a country with its own coaches, stadium and equipment. A player's
 * power is made of his attributes, equipment, relations, stadium and the coaches' share, and is
 * stored without regard to injury. Injury, position and set bonus are applied afterwards, when the
 * power is turned into a rating. For this reason recompute() regroups the squad before it rates
 * the players. Exchanges in the lineup also change who wears the equipment.
 */
#include "Util/Team/EuroCupData.h"

#include <cmath>

#include "Data/Grounds/StadiumData.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Power/PlayerPower.h"
#include "Util/Team/ServerState.h"
#include "engine/base/whole.h"

namespace {

constexpr int kFirstReserve = 12, kLastReserve = 23, kTactics = 10;

bool isLent(const PlayerInstanceVo& player) { return player.getRecruit() == 1; }

}  // namespace

void EuroCupData::purgeSelf() {
  dropSquad();
  mLadderStatus = mMatchStatus = mLadderTeamStatus = mCheerStatus = mFinalStatus = 0;
}

void EuroCupData::dropSquad() {
  SquadData::purgeSelf();
  // Assigning an empty EuroTeam resets just this base part to its defaults. The flag for the
  // equipment thereby becomes 1 again, so the equipment is loaded with the next squad.
  static_cast<EuroTeam&>(*this) = {};
  coachDic.clear();
  coachBattleDic.clear();
  coachInfo = {};
}

const Dictionary<SubPosVo>& EuroCupData::benchPlaces() {
  // Starting from an empty dictionary, the loop runs while there are at most 23 - 12 = 11 places,
  // and so creates the 12 positions from 12 to 23. Later calls find them complete and skip the
  // loop.
  for (int position = kFirstReserve; subPositionDic.count() <= kLastReserve - kFirstReserve; ++position) {
    SubPosVo& place = subPositionDic.need(position);
    place.setPos(position);
    place.setLevel(1);
    place.setStatus(1);
  }
  return subPositionDic;
}

// Returns whether the squad has to be loaded again. That is also so if the user, as the head coach, has given away one
// of his players or used him up in training.
bool EuroCupData::isStale() const {
  if (SquadData::isStale() || getServerState() != serverState()) return true;
  for (auto [id, player] : playerDic)
    if (isLed() && !isLent(player) && !user().playerDic.has(id)) return true;
  return false;
}

// ---- coaches

void EuroCupData::updateCoachBattleDic() {
  coachBattleDic.clear();
  for (auto [id, coach] : coachDic)
    if (coach.getCoachPos() > 0) coachBattleDic.set(coach.getCoachPos(), Ref(&coach));
}

// The coaches' positions are brought up to date first, because the attributes are calculated from
// them. The tactics are added up over all coaches, also those without a position.
void EuroCupData::clacCoachInfo() {
  updateCoachBattleDic();
  IntDictionary attributes;
  CoachUtil::getInstance()->calcCoachBattleAddedProperty(coachBattleDic, attributes);
  CoachUtil::takeAttributes(attributes, coachInfo);
  CoachUtil::addUpTactics(coachDic, &CoachInstanceVo::mTacticalId, kTactics, coachInfo);
}

power::Kinds<double> EuroCupData::coachShares(int position, int formationId) const {
  CoachAddValueVo rates;
  user().getCoachTeamPositionRate(position, formationId, rates);
  return power::coachShares(coachInfo, getAtkTactics(), getDefTactics(), rates);
}

// ---- powers

power::Kinds<double> EuroCupData::relationPercents(const Player& shown) const {
  power::Kinds<double> sums{};
  // The player is looked up by his id because the caller may pass a different record. Someone who
  // is not in the squad or has no position gets no bonus.
  Player* player = playerDic.at(shown.getId());
  if (!player || positionOf(*player) == 0) return sums;
  // The relations are loaded at first use and then kept in the squad's record.
  if (player->relationDic.empty()) PlayerUtil::getInstance()->getPlayerRelation(player->getPlayerId(), *player);
  for (auto [id, relation] : player->relationDic) {
    if (!PlayerUtil::isRelationWorn(player->getId(), relation, equipmentDic, &EquipmentInstanceVo::mPid2)) continue;
    sums.add(relation.getAddType1(), relation.getAddValue1());
    sums.add(relation.getAddType2(), relation.getAddValue2());
  }
  return sums;
}

double EuroCupData::stadiumPercent() const {
  return StadiumData::getInstance()->getStadiumAddValue(getClubId(), getFiledLevel()) / 100.0;
}

// In "relations", the goalkeeper's two attributes have the kinds 11 and 12.
int EuroCupData::ownPower(Player& player) const {
  const power::Kinds<int> row = power::developedOf(player, {}, {});
  const power::Kinds<double> relations = relationPercents(player);
  const double stadium = positionOf(player) >= 1 ? stadiumPercent() : 0;
  power::Kinds<double> shares{};
  // The relation kinds start at 5 and advance by one with each attribute, so they rely on the
  // order of kKinds. An attribute of 200 with 5 percent from the stadium and 20 percent from
  // relations counts as 200 x 1.25 = 250.
  int sum = gear().ofPlayer(player.getId(), shares), kind = 5;
  for (const int attribute : power::kKinds)
    sum += toWhole(std::floor(row.of(attribute) * ((stadium + relations.of(kind++)) / 100 + 1)));
  return sum;
}

// Every starter gets the set bonus, whatever his club is.
int EuroCupData::placedPower(const Player& player, int own, int position, int formationId, int bonus) const {
  // An injury lowers the power of everyone, but the position and the set bonus count only for
  // starters.
  const float fit = static_cast<float>(own) * power::percent(woundRate(player));
  if (!isStarter(position)) return power::whole(fit);
  const int suits = user().getPositionRate(player.getSelfPosition(), position, formationId);
  return power::whole(fit * power::percent(suits) * power::more(bonusRule().counted(bonus)));
}

// Without "recompute", the stored power is used again. It contains the coaches' share for a
// position and formation, so after a change of either it has to be computed anew.
int EuroCupData::calcPlayerZhanli(Player& player, bool recompute) {
  const int position = positionOf(player), formation = getFormationId();
  if (recompute) player.setZhanLi2(ownPower(player) + calcCoachTeamPlayerZhanli(position, formation));
  player.setZonghe2(power::rating(placedPower(player, player.getZhanLi2(), position, formation, setBonus.value)));
  return player.getZonghe2();
}

// Calculates the power for a supposed position and formation and stores neither power nor rating,
// so arrangements can be compared freely.
int EuroCupData::powerAt(Player& player, int position, int formationId, int bonus) {
  return placedPower(player, ownPower(player) + calcCoachTeamPlayerZhanli(position, formationId), position, formationId,
                     bonus);
}

// Uses the set bonus from before the lineup was put together.
SquadRatings EuroCupData::ratings() {
  const int bonus = setBonus.value, formation = getFormationId();
  power::Averages averages(power::linesOf(user().formationName(formation)));
  SquadRatings ratings;
  for (auto [place, player] : lineup()) {
    const int position = static_cast<int>(place);
    if (!isStarter(position)) continue;
    // This relies on the power stored by calcPlayerZhanli(); only injury, position and set bonus
    // are applied afresh.
    const int power = placedPower(player, player.getZhanLi2(), position, formation, bonus);
    player.setZonghe2(power::rating(power));
    averages.add(position, player.getZonghe2());
    ratings.power += power;
    // One injured starter is enough to mark the whole squad.
    ratings.wound = ratings.wound || player.getWound() > 0;
  }
  ratings.all = averages.all();
  ratings.front = averages.forwards();
  ratings.middle = averages.midfielders();
  ratings.back = averages.defenders();
  return ratings;
}

void EuroCupData::recompute() {
  regroup();
  for (auto [position, player] : playerBattleDic) calcPlayerZhanli(player, true);
}

// Outside the lineup, the head coach's own players keep the power and rating that they have in his club.
void EuroCupData::rate(Player& player) {
  if (positionOf(player) > 0 || isLent(player) || !isLed()) {
    calcPlayerZhanli(player, true);
  } else {
    // Copies the club's values into the second pair of fields, which the cup reads, and leaves the
    // club's own fields alone.
    player.setZhanLi2(player.getZhanLi());
    player.setZonghe2(player.getZonghe());
  }
}

// Only the head coach's own players are affected: the others belong to other clubs.
void EuroCupData::clubPlayerChanged(const Player& owned) {
  const Player* player = playerDic.at(owned.getId());
  if (player && isLed() && !isLent(*player)) SquadData::clubPlayerChanged(owned);
}

// ---- equipment goes to the player who takes the position, but lent players keep theirs

void EuroCupData::replaced(Player& first, Player& second) {
  if (isLent(first) || isLent(second)) return;
  for (auto [id, piece] : equipmentDic) {
    // The wearer is read once for each piece, before any change. A piece that has just gone from
    // the first player to the second is therefore not handed back, and one pass is enough for the
    // exchange.
    const long long wearer = piece.getPid2();
    if (wearer > 0 && wearer == first.getId())
      piece.setPid2(second.getId());
    else if (wearer > 0 && wearer == second.getId())
      piece.setPid2(first.getId());
  }
}

void EuroCupData::cameIn(Player& player) {
  if (isLent(player)) return;
  // A wearer of 0 means that nobody wears the piece, so it is free for another player.
  for (auto [id, piece] : equipmentDic)
    if (piece.getPid2() == player.getId()) piece.setPid2(0);
}
