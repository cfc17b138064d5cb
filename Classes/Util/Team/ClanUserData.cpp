#include "Util/Team/ClanUserData.h"

#include <numeric>

#include "Util/Power/PlayerPower.h"

namespace {

// What a rating is made of: his own power, and what the user's buildings bring to that place.
int clanPowerAt(const PlayerInstanceVo& player, int own, int formationId, int bonus) {
  using namespace power;
  const Training training = trainingOf(player);
  if (!isStarter(player)) return training.points + whole(static_cast<float>(own) * more(training.rate));
  UserData& club = user();
  const UserData::PlaceBonus place = club.placeBonus(player.getPosition(), formationId);
  const int suits = club.getPositionRate(player.getSelfPosition(), player.getPosition(), formationId);
  return club.getCulturalTourismAdd(&player, 0) + club.getFitnessCenterAdd(&player, 0) + training.points +
         8 * place.flat +
         whole(static_cast<float>(own) * percent(suits) * more(bonus) * more(place.rate + training.rate));
}

}  // namespace

void ClanUserData::purgeSelf() {
  SquadData::purgeSelf();
  setCorpsId(0);
  corpsTypeDic.clear();
  jinBiaoSaiIdDic.clear();
  corpsIdDic.clear();
}

void ClanUserData::joined(Player& player) {
  constexpr int kLentOut = 2;
  if (corpsIdDic.has(std::to_string(player.getId()))) player.setRentStatus(kLentOut);
}

SetBonusRule ClanUserData::bonusRule() const {
  return {.specials = true,
          .honours = SetBonusRule::Honours::Starters,
          .ownTies = true,
          .second = SetBonusRule::Second::Clubless};
}

// Named players without a club count only while the lineup is being arranged.
SetBonus ClanUserData::savedBonusOf(const Arrangement& arrangement) const {
  SetBonusRule rule = bonusRule();
  rule.second = SetBonusRule::Second::None;
  return setBonusOf(arrangement, rule);
}

int ClanUserData::getPlayerZhanli2(const Player& player) const {
  using namespace power;
  UserData& club = user();
  const Sublimation rise = sublimationOf(player);
  const PlayerFetterItemVo* favour = favourOf(player);
  Kinds<int> row = player.getHonorId() != 0
                       ? attributesOf(player)
                       : developedOf(player, rise, favour ? bondOf(favour->getLevel(), player.getSkillId1()) : Bond());

  const UserData::Glory glory = club.gloryOf(player);
  const Kinds<int> skin = skinPercents(player);
  const double kitBonus = getPercentByCloth(player);
  Kinds<double> percents{}, shares{};
  for (const int kind : kKinds) {
    row.add(kind, glory.points.of(kind));
    percents.add(kind, glory.percent.of(kind) + skin.of(kind) + rise.rate.of(kind) / 10.0 + kitBonus);
  }
  const Kinds<int> growth = player.getHonorId() > 0 ? additionsOf(player) : Kinds<int>{};
  return raise(row, percents, shares) + std::accumulate(growth.begin(), growth.end(), 0) +
         club.getPlayerSkillBreakZhanliValue(player.getSkillId1(), player.getSkillBreakLv()) +
         club.getPlayerCollectAdd(player.getPosition(), 8);
}

int ClanUserData::calcPlayerZhanli(Player& player, bool recompute) {
  if (recompute) player.setZhanLi(getPlayerZhanli2(player));
  player.setZonghe3(power::rating(clanPowerAt(player, player.getZhanLi(), getFormationId(), setBonus.value)));
  return player.getZonghe3();
}

void ClanUserData::calcAllPlayerZhanli() {
  for (auto [id, player] : playerDic) calcPlayerZhanli(player, false);
}

void ClanUserData::recompute() {
  regroup();
  for (auto [position, player] : playerBattleDic) calcPlayerZhanli(player, true);
}

int ClanUserData::powerAt(Player& player, int, int formationId, int bonus) {
  return clanPowerAt(player, getPlayerZhanli2(player), formationId, bonus);
}

SquadRatings ClanUserData::ratings() {
  power::Averages averages(power::linesOf(user().formationName(getFormationId())));
  for (auto [position, player] : lineup())
    if (isStarter(player)) averages.add(player.getPosition(), player.getZonghe3());
  return {averages.all(), averages.forwards(), averages.midfielders(), averages.defenders()};
}
