/*
 * Computes the eight bars and the rating on a euro cup card, as plain functions that the card
 * screens plug into their CardMode. Squad players go through barsOf(), which joins the player's
 * own power with relations, stadium, coaches, equipment and set bonus, and scales it by the
 * factors for injury and position. Lent players go through lentBarsOf(), where the caller supplies
 * the formula for one bar. Squad data comes from the shared EuroCupData, the equipment of lent
 * players from lentGear().
 */
#include "Scenes/Squads/EuroSquad/EuroCardValues.h"

#include <algorithm>

#include "Scenes/Squads/EuroSquad/CseuPreCardInfoLayer.h"
#include "Util/Power/PlayerPower.h"
#include "Util/Team/EuroCupData.h"
#include "engine/base/whole.h"

namespace euroCard {
namespace {

using power::more;
using power::percent;

float woundFactor(const PlayerInstanceVo& player) { return percent(EuroCupData::getInstance()->woundRate(player)); }

// Factors of a player's power: injury, position and set bonus.
struct Factors {
  Factors(const PlayerInstanceVo& player, const CardPlace& place)
      : wound(woundFactor(player)),
        position(percent(user().getPositionRate(player.getSelfPosition(), place.position, place.formationId))),
        club(more(EuroCupData::getInstance()->bonusRule().counted(
            user().getClubAddValueWithParam(place.position, place.addClubId, place.addClubValue)))) {}
  float wound, position, club;
};

// Percentages raise only the player's own power: 1000 points with 10 for the stadium and 5 for
// relations become 1150 before the three factors. Equipment and coach points go into the second
// number of the bar and get the factors but no percentages.
CardBars barsOf(const PlayerInstanceVo& player, const CardPlace& place, bool stadium, bool coached) {
  const EuroCupData& cup = *EuroCupData::getInstance();
  const Factors left(player, place);
  const power::Kinds<int> own = power::developedOf(player, {}, {});
  const power::Kinds<double> relations = cup.relationPercents(player);
  const power::Kinds<double> coach =
      coached ? cup.coachShares(place.position, place.formationId) : power::Kinds<double>{};
  const double home = stadium ? cup.stadiumPercent() : 0;
  CardBars bars;
  std::ranges::transform(power::kShownKinds, bars.begin(), [&](int kind) {
    // The coach's share loses its fraction before it is added: 200 from equipment and 50.9 from
    // the coach make 250.
    const int points = cup.gear().ofKind(player.getId(), kind) + static_cast<int>(coach.of(kind));
    // The two numbers use different arithmetic, double for the first and nested float products for
    // the second. Regrouping the factors can change the rounded result.
    return CardBar{
        toWhole(own.of(kind) * ((home + relations.of(kind)) / 100 + 1) * left.wound * left.position * left.club),
        power::whole(left.club * (left.position * (left.wound * static_cast<float>(points))))};
  });
  return bars;
}

// lentGear() holds the outfit of the lent card opened last, so the outfit must be set before bars
// are computed for its player.
template <class F>
CardBars lentBarsOf(const PlayerInstanceVo& player, F&& bar) {
  const power::Kinds<int> own = power::developedOf(player, {}, {});
  const EquipPower gear = lentGear().power();
  CardBars bars;
  std::ranges::transform(power::kShownKinds, bars.begin(),
                         [&](int kind) { return bar(own.of(kind), gear.ofKind(player.getId(), kind)); });
  return bars;
}

}  // namespace

CardBars firstBars(const PlayerInstanceVo& player, const CardPlace& place) {
  const int own = player.getPosition2();
  // The coach's share is left out at position 0, and also when the place is the player's own
  // position in the squad's current formation.
  const bool elsewhere = place.formationId != EuroCupData::getInstance()->getFormationId() || place.position != own;
  return barsOf(player, place, own >= 1, place.position != 0 && elsewhere);
}

CardBars bars(const PlayerInstanceVo& player, const CardPlace& place) {
  return barsOf(player, place, place.position >= 1, true);
}

int rating(const PlayerInstanceVo& player, const CardPlace& place) {
  const EuroCupData& cup = *EuroCupData::getInstance();
  const Factors left(player, place);
  // Exchanges the coach's part for the saved position with the one for the shown place: 5000 with
  // 300 there and 400 here gives 5100 before the factors.
  const int own = player.getZhanLi2() - cup.calcCoachTeamPlayerZhanli(player.getPosition2(), cup.getFormationId()) +
                  cup.calcCoachTeamPlayerZhanli(place.position, place.formationId);
  return power::rating(power::whole(static_cast<float>(own) * left.wound * left.position * left.club));
}

// Here the stadium counts for a place in the lineup but the position rate doesn't; in lentBars()
// it is the other way round.
CardBars lentFirstBars(const PlayerInstanceVo& player, const CardPlace& place) {
  const double home = place.position >= 1 ? 1 + EuroCupData::getInstance()->stadiumPercent() / 100 : 1;
  const float wound = woundFactor(player);
  return lentBarsOf(player, [&](int own, int gear) {
    return CardBar{toWhole(own * home * wound), power::whole(wound * static_cast<float>(gear))};
  });
}

CardBars lentBars(const PlayerInstanceVo& player, const CardPlace& place) {
  const float wound = woundFactor(player),
              suits = percent(user().getPositionRate(player.getSelfPosition(), place.position, place.formationId));
  return lentBarsOf(player, [&](int own, int gear) {
    return CardBar{toWhole(static_cast<double>(own) * wound * suits),
                   power::whole(suits * (wound * static_cast<float>(gear)))};
  });
}

// The place is unused, but the signature has to fit the rating entry of CardMode.
int lentRating(const PlayerInstanceVo& player, const CardPlace&) {
  return power::rating(power::whole(static_cast<float>(player.getZhanLi()) * woundFactor(player)));
}

}  // namespace euroCard
