/*
 * Computes the bars on clan lineup cards. barsOf gathers the terms for each shown kind from the
 * player, the club and the clan squad, then hands them to a bar function that turns them into one
 * CardBar. firstBars and bars differ only in the bond and sublimation they pass in and in the bar
 * function they choose.
 */
#include "Scenes/Squads/ClanLineup/ClanCardValues.h"

#include "Data/Growth/CommonSuperTrain.h"
#include "Util/Power/PlayerPower.h"
#include "Util/Team/ClanUserData.h"
#include "engine/base/whole.h"

namespace clanCard {
namespace {

using cardValues::Terms;

// Percentages are added together before they multiply: 5 of glory and 15 of other bonuses give
// 1.2, not 1.05 * 1.15.
double factorOf(const Terms& t) { return 1 + (t.gloryPercent + t.percent) / 100; }

// The flat bonus is kept as the second part of the bar, so position, club and rate do not scale
// it; its fraction is cut off.
CardBar inLineup(const Terms& t, double value) {
  return {toWhole(value * power::percent(t.position) * power::more(t.club) * power::more(t.rate)),
          static_cast<int>(t.flat)};
}

CardBars barsOf(const PlayerInstanceVo& player, const CardPlace& place, const power::Bond& bond,
                const power::Sublimation& rise, CardBar (*bar)(const Terms&)) {
  constexpr int kFlatTraining = 1;
  UserData& club = user();
  const ClanUserData& clan = *ClanUserData::getInstance();
  const power::Kinds<int> base = power::attributesOf(player), training = power::additionsOf(player);
  const power::Kinds<int> skin = clan.skinPercents(player);
  const UserData::Glory glory = club.gloryOf(player);
  const UserData::PlaceBonus placed = club.placeBonus(player.getPosition(), place.formationId);
  const double kit = clan.getPercentByCloth(player);

  // One Terms object serves all kinds. Rate, position and club are the same for each kind and set
  // once; every field set inside the loop must be overwritten each time, or a kind would inherit
  // the previous one's value.
  Terms t;
  t.rate = placed.rate + power::trainingOf(player).rate;
  t.position = club.getPositionRate(player.getSelfPosition(), place.position, place.formationId);
  t.club = club.getClubAddValueWithParam(place.position, place.addClubId, place.addClubValue);
  CardBars all;
  std::ranges::transform(power::kShownKinds, all.begin(), [&](int kind) {
    t.base = base.of(kind);
    t.training = training.of(kind);
    t.growth = rise.points.of(kind) + bond.all + (kind == bond.kind ? bond.single : 0);
    // The sublimation rate is in tenths of a percent: 25 adds 2.5.
    t.percent = kit + skin.of(kind) + rise.rate.of(kind) / 10.0;
    t.glory = glory.points.of(kind);
    t.gloryPercent = glory.percent.of(kind);
    t.flat = placed.flat + CommonSuperTrain::getInstance()->getPlayerAdd(kFlatTraining, kind, player) +
             power::buildingBonus(club, player, kind);
    return bar(t);
  });
  return all;
}

}  // namespace

// With base 100, training 20, growth 10, no glory and a factor of 1.2, this gives 156 before the
// lineup factors. honourBar gives 140, since it leaves growth out and adds training after the
// factor.
CardBar regularBar(const Terms& t) { return inLineup(t, (t.glory + t.training + t.base + t.growth) * factorOf(t)); }
CardBar honourBar(const Terms& t) { return inLineup(t, (t.glory + t.base) * factorOf(t) + t.training); }

CardBars firstBars(const PlayerInstanceVo& player, const CardPlace& place) {
  return player.getHonourStaus() == 1 ? barsOf(player, place, {}, {}, cardValues::firstHonourBar)
                                      : barsOf(player, place, {}, power::sublimationOf(player), cardValues::firstBar);
}

CardBars bars(const PlayerInstanceVo& player, const CardPlace& place) {
  return barsOf(player, place, cardValues::bondAt(ClanUserData::getInstance()->favourLevel(player), player),
                power::sublimationOf(player), player.getHonourStaus() != 0 ? honourBar : regularBar);
}

}  // namespace clanCard
