/*
 * Builds each figure in two stages: attributes, percentages and extras are summed into a raw
 * power, and a rating is then made from it with wounds, position, club and training. Several
 * methods clear the shared singleValue first and fill it with the shares of the attributes, so it
 * describes only the last of these calls. The two Elsewhere methods store nothing on the card,
 * while the calc methods overwrite its ratings.
 */
#include <cmath>

#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Power/PlayerPower.h"
#include "engine/base/whole.h"

// The powers of players who are shown outside the lineup, and the power that a player would have elsewhere.

using namespace power;

namespace {

// Returns the rating without the bonus of the club's buildings.
int plainRating(UserData& club, const PlayerInstanceVo& player, const Training& training) {
  const int position = player.getPosition(), wound = club.getWoundRate(player.getWound());
  const auto power = static_cast<float>(player.getZhanLi());
  // Outside positions 1 to 11 only the wound rate scales the power; the place, the club bonus and
  // the training rate are left out. A power of 1000 with a wound rate of 90 and 50 training points
  // hands 950 to rating().
  if (position < 1 || position > 11) return rating(whole(power * static_cast<float>(wound) / 100.0f) + training.points);
  const int place = club.getPositionRate(player.getSelfPosition(), position, club.teamInfo.getformationId());
  return rating(whole(power * percent(wound) * percent(place) * more(club.getClubAddValue()) * more(training.rate)) +
                training.points);
}

// The card's ZhanLi must be up to date before this call, because the rating of a player off the
// pitch is taken straight from it.
void rateAlone(UserData& club, PlayerInstanceVo& player) {
  if (player.getPosition() > 0)
    club.calcPlayerZonghe3(player);
  else
    player.setZonghe3(rating(player.getZhanLi()));
}

}  // namespace

// An empty bond and an empty training are passed on, so neither counts. Without "recompute" the
// stored ZhanLi is used as it is and only the two ratings are renewed.
int UserData::calcPlayerZhanliNoFetter(Card& player, bool recompute) {
  if (recompute) {
    Kinds<double> unused{};
    const int position = player.getPosition();
    player.setZhanLi(getEquiptZhanli(player.getId()) + calcCoachTeamPlayerZhanli(position, teamInfo.getformationId()) +
                     raiseInTeam(*this, player, plainBasisOf(*this, player, {}), position >= 1, unused) +
                     getPlayerSkillBreakZhanliValue(player.getSkillId1(), player.getSkillBreakLv()));
  }
  rateAlone(*this, player);
  player.setZonghe(plainRating(*this, player, {}));
  return player.getZonghe();
}

// The bond comes from the level passed in, not from a stored one, so a caller can ask for any
// level. Unlike calcPlayerZhanliNoFetter(), this counts badges, collections and training and has
// no way to reuse the stored power.
int UserData::calcPlayerTransferZhanli(Card& player, int favourLevel) {
  clearSingleValue();
  const int position = player.getPosition(), formation = teamInfo.getformationId();
  const Basis basis = plainBasisOf(*this, player, bondOf(favourLevel, player.getSkillId1()));
  player.setZhanLi(getEquiptZhanli(player.getId()) + calcCoachTeamPlayerZhanli(position, formation) +
                   getPlayerBadgeAdd(position, formation) + getEquipCollectAdd(position, 8) +
                   getPlayerCollectAdd(position, 8) + raiseInTeam(*this, player, basis, position >= 1, singleValue) +
                   getPlayerSkillBreakZhanliValue(player.getSkillId1(), player.getSkillBreakLv()));
  rateAlone(*this, player);
  player.setZonghe(plainRating(*this, player, trainingOf(player)));
  return player.getZonghe();
}

// "flat" is written only if the player has a position now, so the caller must set it beforehand.
// Whether spirits count depends on that present position, not on the one asked about.
int UserData::powerElsewhere(const Card& player, int position, int formationId, int& flat) {
  clearSingleValue();
  const bool placed = player.getPosition() > 0;
  const SpiritPower spirits = placed ? spiritPower(player) : SpiritPower();
  if (placed) flat = spirits.flat;
  return fullPower(*this, player, basisOf(*this, player), position, formationId, true, spirits);
}

// The club bonus comes from the caller instead of getClubAddValue(), so another value than the
// present one can be tried.
int UserData::ratingElsewhere(const Card& player, int position, int formationId, int clubAddValue) {
  int spirits = 0;
  const int power = powerElsewhere(player, position, formationId, spirits);
  const Stand stand{getPositionRate(player.getSelfPosition(), position, formationId), clubAddValue,
                    placeBonus(player.getPosition(), formationId)};
  return rating(powerInClub(player, power, stand, spirits));
}

int UserData::getNackedPlayerZhanli(const Card& player) {
  const Kinds<int> row = developedOf(player, sublimationOf(player), {});
  int sum = getPlayerSkillBreakZhanliValue(player.getSkillId1(), player.getSkillBreakLv());
  for (const int value : row) sum += value;
  return rating(sum);
}

// Leaves out the sublimation and the skill value that getNackedPlayerZhanli() counts, and leaves
// ZhanLi unchanged.
int UserData::calcHonourPlayerZhanli(Card& player) {
  int sum = 0;
  for (const int value : developedOf(player, {}, {})) sum += value;
  player.setZonghe(rating(sum));
  return player.getZonghe();
}

int UserData::calcRemouldPlayerZhanli(Card& player) {
  const Kinds<int> skin = skinPercents(player), glory = gloryOf(player).percent;
  Kinds<double> percents{}, unused{};
  // Both percentages are added before the raise, so they do not compound: 10 and 5 raise by 15.
  for (const int kind : kKinds) percents.add(kind, skin.of(kind) + glory.of(kind));
  player.setZhanLi(raise(developedOf(player, {}, {}), percents, unused));
  player.setZonghe(rating(player.getZhanLi()));
  return player.getZonghe();
}

void UserData::calcYulanHonourZhanli(Card& player, Card& honour, IntDictionary& values, IntDictionary& additions) {
  clearSingleValue();
  const Basis basis = plainBasisOf(*this, player, bondOf(playerFetterDic.at(player.getPlayerId()), player));
  Kinds<double> percents{};
  // The sublimation rate is per mille and the skin is in percent, hence the division: 25 and 10
  // make 12.5.
  for (const int kind : kKinds) percents.add(kind, basis.rise.rate.of(kind) / 10.0 + basis.skin.of(kind));
  int sum = raise(basis.row, percents, singleValue) +
            getPlayerSkillBreakZhanliValue(player.getSkillId1(), player.getSkillBreakLv());
  // The shares must be copied out here, because singleValue is reused for the other card below.
  for (int place = 0; place < 12; ++place)
    values.set(place, make<Box<int>>(toWhole(singleValue[static_cast<size_t>(place)])));

  const Training training = trainingOf(player);
  // "sum" is captured by reference: the first call rates the player alone, the second rates the
  // other card after its total has been added. Both use the player's training.
  const auto rate = [&](Card& card) {
    card.setZonghe(
        rating(whole(std::fma(static_cast<float>(sum), more(training.rate), static_cast<float>(training.points)))));
  };
  rate(player);
  const int total = PlayerUtil::getInstance()->calcHonourPlayerPro(honour);
  sum += total;
  singleValue = {};
  const Kinds<int> own = additionsOf(honour);
  for (const int kind : kKinds) singleValue.add(kind, own.of(kind));
  rate(honour);
  PlayerUtil::getInstance()->getHonourPlayerDeatilPro(honour.getHonourPlayerType(), total, additions);
}
