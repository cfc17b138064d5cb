/*
 * Gathers attributes and percentages into a raw power kept in ZhanLi, from which
 * calcPlayerZhanli() makes the rating with formation, set bonus and training. A full recompute()
 * regroups first and then renews the powers of the lineup only, while calcAllPlayerZhanli() rates
 * the whole squad from stored powers.
 */
#include "Util/Team/ClanUserData.h"

#include <numeric>

#include "Util/Power/PlayerPower.h"

void ClanUserData::purgeSelf() {
  SquadData::purgeSelf();
  setCorpsId(0);
  corpsTypeDic.clear();
  jinBiaoSaiIdDic.clear();
  corpsIdDic.clear();
}

void ClanUserData::joined(Player& player) {
  constexpr int kLentOut = 2;
  // corpsIdDic must be filled before players join, or the mark is missed.
  if (corpsIdDic.has(std::to_string(player.getId()))) player.setRentStatus(kLentOut);
}

SetBonusRule ClanUserData::bonusRule() const {
  return {.specials = true,
          .honours = SetBonusRule::Honours::Starters,
          .ownTies = true,
          .second = SetBonusRule::Second::Clubless};
}

// Players whom the bonus table names, but who have no club, count only while the lineup is being arranged.
SetBonus ClanUserData::savedBonusOf(const Arrangement& arrangement) const {
  SetBonusRule rule = bonusRule();
  rule.second = SetBonusRule::Second::None;
  return setBonusOf(arrangement, rule);
}

int ClanUserData::ownPower(const Player& player) const {
  using namespace power;
  UserData& club = user();
  const Sublimation rise = sublimationOf(player);
  Kinds<int> row =
      player.getHonorId() != 0 ? attributesOf(player) : developedOf(player, rise, bondOf(favourOf(player), player));

  const UserData::Glory glory = club.gloryOf(player);
  const Kinds<int> skin = skinPercents(player);
  const double kitBonus = getPercentByCloth(player);
  Kinds<double> percents{}, shares{};
  for (const int kind : kKinds) {
    // The points go into the row before the raise, so the percentages apply to them too. Glory 5,
    // skin 10, a sublimation rate of 20 per mille and a kit bonus of 3 raise by 20 percent.
    row.add(kind, glory.points.of(kind));
    percents.add(kind, glory.percent.of(kind) + skin.of(kind) + rise.rate.of(kind) / 10.0 + kitBonus);
  }
  // This growth is added after the raise, so no percentage touches it.
  const Kinds<int> growth = player.getHonorId() > 0 ? additionsOf(player) : Kinds<int>{};
  return raise(row, percents, shares) + std::accumulate(growth.begin(), growth.end(), 0) +
         club.getPlayerSkillBreakZhanliValue(player.getSkillId1(), player.getSkillBreakLv()) +
         club.getPlayerCollectAdd(player.getPosition(), 8);
}

int ClanUserData::calcPlayerZhanli(Player& player, bool recompute) {
  if (recompute) player.setZhanLi(ownPower(player));
  player.setZonghe3(power::rating(
      power::placedPower(player, player.getZhanLi(), getFormationId(), setBonus.value, power::trainingOf(player))));
  return player.getZonghe3();
}

void ClanUserData::calcAllPlayerZhanli() {
  for (auto [id, player] : playerDic) calcPlayerZhanli(player, false);
}

void ClanUserData::recompute() {
  regroup();
  for (auto [position, player] : playerBattleDic) calcPlayerZhanli(player, true);
}

// The position argument is ignored; ownPower() goes by the position set on the player.
int ClanUserData::powerAt(Player& player, int, int formationId, int bonus) {
  return power::placedPower(player, ownPower(player), formationId, bonus, power::trainingOf(player));
}
