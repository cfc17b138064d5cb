/*
 * Calculates the eight bars on a card of the nation's squad. Both public variants go through
 * barsOf, which gathers the terms of each attribute and hands them to the bar function it was
 * given. In the melee a starter also gets support, which comes from a simpler calculation for the
 * substitutes of his line. Arrays of eight follow the order of power::kShownKinds, so a slot means
 * the same attribute in each of them.
 */
#include "Scenes/Squads/NationLineup/NationCardValues.h"

#include "Data/Growth/CommonSuperTrain.h"
#include "Util/Power/PlayerPower.h"
#include "Util/Team/NationUserData.h"
#include "engine/base/whole.h"

namespace nationCard {
namespace {

using cardValues::Terms;

constexpr int kFlatTraining = 1;

NationUserData& squad() { return *NationUserData::getInstance(); }

power::Bond favourBonus(const PlayerInstanceVo& player) {
  return cardValues::bondAt(squad().favourLevel(player), player);
}

// Returns a substitute's attributes, in the order of the bars. One-on-one counts the sublimation of another attribute,
// clearance.
std::array<int, 8> benchValues(const PlayerInstanceVo& player) {
  constexpr int kClearance = 8, kOneOnOne = 15;
  const power::Kinds<int> base = power::attributesOf(player), training = power::additionsOf(player);
  const power::Sublimation rise = power::sublimationOf(player);
  const power::Bond bond = favourBonus(player);
  const power::Kinds<int> skin = squad().skinPercents(player);
  const power::Kinds<double> relations = squad().relationPercents(player);
  const int rate = power::trainingOf(player).rate, wound = squad().woundRate(player);
  std::array<int, 8> values;
  std::ranges::transform(power::kShownKinds, values.begin(), [&](int kind) {
    const int level = kind == kOneOnOne ? kClearance : kind;
    // The bond adds one amount to each attribute and a further one to the single attribute it
    // favours.
    const int points =
        base.of(kind) + training.of(kind) + rise.points.of(level) + bond.all + (kind == bond.kind ? bond.single : 0);
    // For a substitute the relations raise only the first attribute shown, while barsOf counts
    // them for each.
    const double related = kind == power::kShownKinds[0] ? relations.of(kind) : 0;
    // The sublimation rate is in tenths of a percent, so 25 adds 2.5.
    const double percents = skin.of(kind) + related + rise.rate.of(level) / 10.0;
    // 200 points with 10 percent and a wound rate of 50 give 200 * 1.1 * 0.5 = 110. The value is
    // made whole before the training rate applies, so merging the steps can change the result by a
    // point.
    const int value = toWhole(points * (percents / 100 + 1) * (wound / 100.0));
    const int trained = toWhole(CommonSuperTrain::getInstance()->getPlayerAdd(kFlatTraining, kind, player));
    return power::whole(static_cast<float>(value) * power::more(rate) + static_cast<float>(trained));
  });
  return values;
}

// In the melee each starter gets 5 % of the attributes of his line's substitutes.
std::array<int, 8> supportOf(const PlayerInstanceVo& player) {
  std::array<int, 8> sums{};
  // Outside the melee, and for substitutes themselves, the support is all zeros, so the callers
  // can add it without a check.
  if (!squad().inMelee() || !isStarter(player)) return sums;
  for (auto [id, other] : squad().playerDic) {
    // Skips players without a place in the squad, other starters and players of another line.
    if (other.getPosition() <= 0 || isStarter(other) || other.getRecruit() != player.getRecruit()) continue;
    const std::array<int, 8> values = benchValues(other);
    std::ranges::transform(sums, values, sums.begin(), std::plus());
  }
  // The fraction is dropped once, from the sum: substitutes with 210 and 195 give 405 * 0.05 =
  // 20.25, so 20. Cutting each share first would give 10 + 9 = 19.
  for (int& sum : sums) sum = static_cast<int>(sum * 0.05);
  return sums;
}

CardBars barsOf(const PlayerInstanceVo& player, const CardPlace& place, CardBar (*bar)(const Terms&, int support)) {
  UserData& club = user();
  const NationUserData& nation = squad();
  const power::Kinds<int> base = power::attributesOf(player), training = power::additionsOf(player);
  const power::Sublimation rise = power::sublimationOf(player);
  const power::Bond bond = favourBonus(player);
  const power::Kinds<int> skin = nation.skinPercents(player);
  const power::Kinds<double> relations = nation.relationPercents(player);
  // This bonus goes by the player's own position in the squad, while the position rate and the
  // club bonus below use the position in "place".
  const UserData::PlaceBonus placed = club.placeBonus(player.getPosition(), place.formationId);
  const EquipPower gear(nation.equipmentDic, nation.equipRemouldDic, nation.equipSoulDic, NationUserData::kGearRule);
  const std::array<int, 8> support = supportOf(player);

  // The terms set before the loop hold for the whole player. The loop reuses the object, so it has
  // to set each term that depends on the attribute again.
  Terms t;
  t.rate = placed.rate + power::trainingOf(player).rate;
  t.wound = nation.woundRate(player);
  t.position = club.getPositionRate(player.getSelfPosition(), place.position, place.formationId);
  t.club = club.getClubAddValueWithParam(place.position, place.addClubId, place.addClubValue);
  CardBars all;
  for (size_t slot = 0; slot < all.size(); ++slot) {
    const int kind = power::kShownKinds[slot];
    t.base = base.of(kind);
    t.training = training.of(kind);
    t.growth = rise.points.of(kind) + bond.all + (kind == bond.kind ? bond.single : 0);
    t.percent = relations.of(kind) + skin.of(kind) + rise.rate.of(kind) / 10.0;
    // The collection bonus is looked up by slot, unlike its neighbours, which go by kind.
    t.collection = nation.getEquipCollectAdd(player.getPosition(), slot);
    t.equipment = gear.ofKind(player.getId(), kind);
    t.flat = placed.flat + CommonSuperTrain::getInstance()->getPlayerAdd(kFlatTraining, kind, player) +
             power::buildingBonus(club, player, kind);
    all[slot] = bar(t, support[slot]);
  }
  return all;
}

CardBar firstBar(const Terms& t, int support) {
  CardBar bar = cardValues::firstBar(t);
  // Support comes on top of the finished value, so neither an injury nor another term scales it
  // here.
  bar.value += support;
  return bar;
}

}  // namespace

// Leaves t.wound out, which is why this bar ignores injuries.
CardBar regularBar(const Terms& t, int support) {
  // The percentage raises the player's own points but not the collection bonus: base 100, training
  // 50, growth 50, 10 percent and a collection of 30 give 200 * 1.1 + 30 = 250.
  const double points = (t.base + t.training + t.growth) * (1 + t.percent / 100) + t.collection;
  const float placed = power::percent(t.position), club = power::more(t.club), rate = power::more(t.rate);
  // Support is added after the position and club factors but before the rate, so only the rate
  // raises it.
  const int value = toWhole(points * placed * club + support);
  const float gear = club * (placed * static_cast<float>(t.equipment)) * rate;
  // The bar has two numbers: the player's value, and an extra made of gear and flat bonuses. The
  // gear gets the position, club and rate factors; the flat part is added unscaled.
  return {power::whole(rate * static_cast<float>(value)), toWhole(t.flat + static_cast<double>(gear))};
}

CardBars firstBars(const PlayerInstanceVo& player, const CardPlace& place) { return barsOf(player, place, firstBar); }
CardBars bars(const PlayerInstanceVo& player, const CardPlace& place) { return barsOf(player, place, regularBar); }

}  // namespace nationCard
