/*
 * Computes a player's power in stages. A Basis collects his attributes and percentages, raise()
 * applies them, fullPower() adds the lineup's bonuses, and powerInClub() applies injury, position
 * and training. The exact value of each attribute gathers in the club's singleValue on the way.
 * These functions only add to it, so it has to be cleared before each new calculation, and
 * whatever reads it must run after the parts it depends on.
 */
#include "Util/Power/PlayerPower.h"

#include <cmath>

#include "Data/Grounds/StadiumData.h"
#include "Data/Growth/CommonSuperTrain.h"
#include "Data/Players/PlayerSkillProp.h"
#include "Data/Players/SkillData.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"

namespace power {

Bond bondOf(const PlayerFetterItemVo* favour, const PlayerInstanceVo& player) {
  return favour ? bondOf(favour->getLevel(), player.getSkillId1()) : Bond();
}

Basis plainBasisOf(UserData& club, const PlayerInstanceVo& player, const Bond& bond) {
  Basis basis;
  basis.rise = sublimationOf(player);
  basis.row = developedOf(player, basis.rise, bond);
  basis.skin = club.skinPercents(player);
  return basis;
}

// Glory points join the row here, before any percentage is applied, so they are raised together
// with the attributes. The glory percentages are kept apart for the later steps.
Basis basisOf(UserData& club, const PlayerInstanceVo& player) {
  const bool honour = player.getHonorId() != 0;
  Basis basis =
      plainBasisOf(club, player, honour ? Bond() : bondOf(club.playerFetterDic.at(player.getPlayerId()), player));
  // An honour player keeps only his bare attributes here. honourGrowth() adds his growth later, so
  // that no percentage raises it.
  if (honour) basis.row = attributesOf(player);
  basis.glory = club.gloryOf(player);
  for (const int kind : kKinds) basis.row.add(kind, basis.glory.points.of(kind));
  return basis;
}

// Each attribute is cut on its own. Two kinds of 101 at 5.5 percent give 106.555 each, so the sum
// is 212 and not 213, while the shares keep the fractions.
int raise(const Kinds<int>& row, const Kinds<double>& percents, Kinds<double>& shares) {
  double sum = 0;
  for (int kind = 5; kind <= 16; ++kind) {
    const double value = row.of(kind) * (percents.of(kind) / 100 + 1);
    shares.add(kind, value);
    sum += std::floor(value);
  }
  return toWhole(sum);
}

int honourGrowth(const PlayerInstanceVo& player, Kinds<double>& shares) {
  if (player.getHonorId() <= 0) return 0;
  const Kinds<int> additions = additionsOf(player);
  int sum = 0;
  for (const int kind : kKinds) {
    shares.add(kind, additions.of(kind));
    sum += additions.of(kind);
  }
  return sum;
}

// The percentages are added together and applied once, not multiplied with each other. The
// stadium's value is in hundredths of a percent and the sublimation rate in tenths: 250 and 15
// give 2.5 and 1.5, together 4 percent.
int raiseInTeam(UserData& club, const PlayerInstanceVo& player, const Basis& basis, bool stadium,
                Kinds<double>& shares) {
  const TeamInfoVo& team = club.teamInfo;
  const double home =
      stadium ? StadiumData::getInstance()->getStadiumAddValue(team.getClub(), team.getStadiumLevel()) / 100.0 : 0;
  const Kinds<double> relations = relationPercents(club, player);
  Kinds<double> percents{};
  // Keep the order of these additions: floating-point sums can differ in the last digit, and
  // raise() cuts the result, so a tiny difference can cost a whole point.
  for (const int kind : kKinds)
    percents.add(kind, basis.glory.percent.of(kind) +
                           (basis.skin.of(kind) + ((home + relations.of(kind)) + basis.rise.rate.of(kind) / 10.0)));
  return raise(basis.row, percents, shares);
}

// Only the coaches use the position passed in; badges and collections use the player's own
// position. The caller must have cleared singleValue.
int fullPower(UserData& club, const PlayerInstanceVo& player, const Basis& basis, int position, int formationId,
              bool stadium, const UserData::SpiritPower& spirits) {
  const int own = player.getPosition();
  int sum = club.getEquiptZhanli(player.getId()) + club.calcCoachTeamPlayerZhanli(position, formationId) +
            club.getPlayerBadgeAdd(own, formationId) + club.getEquipCollectAdd(own, 8) +
            club.getPlayerCollectAdd(own, 8);
  // This adds collections and badges to singleValue only; their share of the power is already in
  // the sum above.
  club.addSinglePro(player);
  sum += raiseInTeam(club, player, basis, stadium, club.singleValue);
  sum += club.getPlayerSkillBreakZhanliValue(player.getSkillId1(), player.getSkillBreakLv());
  sum += honourGrowth(player, club.singleValue);
  // The spirits' percentages apply to all that singleValue has gathered, so this loop must come
  // last. The sum is cut after each kind: 250 at 3 percent turns 1000 into 1007.
  for (int kind = 5; kind <= 16; ++kind)
    sum = toWhole(club.singleValue.of(kind) * (spirits.percent.of(kind) / 100.0) + sum);
  return sum;
}

Training trainingOf(const PlayerInstanceVo& player) {
  Training training;
  CommonSuperTrain::getInstance()->getPlayerAllValueAdd(training.points, training.rate, player);
  return training;
}

// Outside the eleven the default values apply, so the set bonus is dropped too.
Stand standOf(UserData& club, const PlayerInstanceVo& player, int setBonus) {
  const int position = player.getPosition();
  if (!isStarter(position)) return {};
  return {club.getPositionRate(player.getSelfPosition(), position, club.teamInfo.getformationId()), setBonus,
          club.placeBonus(position, 0)};
}

// Two cuts are made. With 1000 alone, 90 percent left by an injury, 70 percent for the position
// and a set bonus of 500, the first gives 661. A rate of 5000 then makes 991; a single cut would
// give 992. Flat bonuses come afterwards and are not raised.
int powerInClub(const PlayerInstanceVo& player, int own, const Stand& stand, int spirits) {
  UserData& club = user();
  const Training training = trainingOf(player);
  const int placed = whole(static_cast<float>(own) * percent(club.getWoundRate(player.getWound())) *
                           percent(stand.suits) * more(stand.setBonus));
  return whole(static_cast<float>(placed) * more(stand.place.rate + training.rate)) + 8 * stand.place.flat + spirits +
         training.points + buildingBonus(club, player, 0);
}

int placedPower(const PlayerInstanceVo& player, int own, int formationId, int bonus, const Training& training,
                int wound) {
  const float fit = static_cast<float>(own) * percent(wound);
  // Outside the eleven only injury and training count; the set bonus, position and buildings are
  // left out.
  if (!isStarter(player)) return training.points + whole(fit * more(training.rate));
  UserData& club = user();
  const UserData::PlaceBonus place = club.placeBonus(player.getPosition(), formationId);
  const int suits = club.getPositionRate(player.getSelfPosition(), player.getPosition(), formationId);
  return buildingBonus(club, player, 0) + training.points + 8 * place.flat +
         whole(fit * percent(suits) * more(bonus) * more(place.rate + training.rate));
}

}  // namespace power

using namespace power;

namespace {

// Rates the player without relations, stadium, kit or collections. It clears singleValue and fills
// it again, so earlier contents are lost.
int ratingAlone(UserData& club, PlayerInstanceVo& player, const Basis& basis) {
  club.clearSingleValue();
  Kinds<double> percents{};
  for (const int kind : kKinds)
    percents.add(kind, basis.glory.percent.of(kind) + (basis.skin.of(kind) + basis.rise.rate.of(kind) / 10.0));
  const int sum = raise(basis.row, percents, club.singleValue) + honourGrowth(player, club.singleValue) +
                  club.getPlayerSkillBreakZhanliValue(player.getSkillId1(), player.getSkillBreakLv());
  const Training training = trainingOf(player);
  player.setZonghe3(rating(training.points + whole(static_cast<float>(sum) * more(training.rate))));
  return player.getZonghe3();
}

}  // namespace

// With a skill quality of 4 and a value of 10, an additional factor of 8 gives 320; without a
// factor the result is 40.
int UserData::getPlayerSkillBreakZhanliValue(int skillId, int level) {
  if (skillId < 1 || level < 1) return 0;
  PlayerSkillPropVo row;
  PlayerSkillProp::getInstance()->getPlayerSkillBreakPropByLevel(level, row);
  const int value = SkillData::getInstance()->getSkillQualityById(skillId) * row.getAddValue();
  return row.getAddProp() > 0 ? value * row.getAddProp() : value;
}

int UserData::getPlayerBaseZhanli(const Card& player) { return player.getCommentBase() * 10; }

void UserData::addSinglePro(const Card& player) {
  const int position = player.getPosition();
  if (position < 1 || position > 11) return;
  // The collections store passing before dribbling, and tackling before marking; kKinds has them in the opposite order.
  // The bonuses are added by position, so the two attributes of each pair exchange their bonuses.
  for (size_t slot = 0; slot < 8; ++slot) {
    singleValue.add(kKinds[slot], playerCollectAdd[slot]);
    singleValue.add(kKinds[slot], equipCollectAdd[slot]);
  }
  if (const IntDictionary* badges = badgeAddDic.at(getPlayerPosByPosAndFora(position, 0)))
    for (auto [kind, value] : *badges) singleValue.add(static_cast<int>(kind), value.value);
}

int UserData::calcPlayerZonghe3(Card& player) { return ratingAlone(*this, player, basisOf(*this, player)); }

// Without recompute, the stored power is kept and only the ratings are renewed.
int UserData::calcPlayerZhanli(Card& player, bool recompute) {
  const int position = player.getPosition(), formation = teamInfo.getformationId();
  clearSingleValue();
  const SpiritPower spirits = position > 0 ? spiritPower(player) : SpiritPower();
  if (recompute || position > 0) {
    const Basis basis = basisOf(*this, player);
    if (recompute) player.setZhanLi(fullPower(*this, player, basis, position, formation, position >= 1, spirits));
    // This must follow fullPower(), because it clears the singleValue that fullPower() works on.
    // Afterwards singleValue holds the attributes of the player alone.
    if (position > 0) ratingAlone(*this, player, basis);
  }
  if (position <= 0) player.setZonghe3(rating(player.getZhanLi()));
  const Stand stand = standOf(*this, player, getClubAddValue());
  player.setZonghe(rating(powerInClub(player, player.getZhanLi(), stand, spirits.flat)));
  return player.getZonghe();
}
