/*
 * Works out the attribute bars and the rating of a best world cup player. barsOf() gathers the
 * terms, partly from the general user data and partly from the best world cup squad, and hands
 * them to a formula for each bar. firstBars() and bars() differ in the formula and the percentages
 * they pass in, and both treat honour players separately. rating() takes its own way, from the
 * player's stored value. The saved position and the shown place are kept apart throughout, since
 * some bonuses follow one and some the other.
 */
#include "Scenes/Squads/BwcLineup/BwcCardValues.h"

#include "Data/Grounds/StadiumData.h"
#include "Data/Growth/CommonSuperTrain.h"
#include "Data/Items/FightSpiritData.h"
#include "Util/Power/EquipPower.h"
#include "Util/Power/PlayerPower.h"
#include "Util/Team/BwcUserData.h"

namespace bwcCard {
namespace {

using cardValues::Terms;
using power::more;
using power::percent;

constexpr int kFlat = 1, kPercent = 2;  // bonuses from fight spirits and super training: points or percent

BwcUserData& squad() { return *BwcUserData::getInstance(); }

// Raises points by a percentage: 200 points and 15 percent give 230.
double raised(int points, double percents) { return points * (1 + percents / 100); }
// The two parts have different units, percent and ten-thousandths: a spirit of 10 and a rate of
// 500 give 1.1 * 1.05 = 1.155.
double factorOf(const Terms& t) { return (1 + t.spiritPercent / 100.0) * (1 + t.rate / 10000.0); }
// Equipment is scaled by position, club and factorOf(), while the flat points are added afterwards
// and stay unscaled. The fraction is cut off.
int bonusOf(const Terms& t) {
  return static_cast<int>(more(t.club) * (percent(t.position) * static_cast<float>(t.equipment)) * factorOf(t) +
                          t.flat);
}

// "relations": the percent by which relations and the worn kit raise each attribute.
CardBars barsOf(const PlayerInstanceVo& player, const CardPlace& place, const power::Kinds<double>& relations,
                CardBar (*bar)(const Terms&)) {
  UserData& club = user();
  const BwcUserData& bwc = squad();
  const int own = player.getPosition();
  const bool honour = player.getHonourStaus() == 1;
  const power::Kinds<int> base = power::attributesOf(player), training = power::additionsOf(player);
  // Honour players get an empty sublimation and bond here. The building bonus in the loop is
  // theirs alone.
  const power::Sublimation rise = honour ? power::Sublimation() : power::sublimationOf(player);
  const power::Bond bond = honour ? power::Bond() : cardValues::bondAt(bwc.favourLevel(player), player);
  const power::Kinds<int> skin = bwc.skinPercents(player);
  const EquipPower gear(bwc.equipmentDic, bwc.equipRemouldDic, bwc.equipSoulDic);
  UserData::FightSpiritAdds spirits;
  // Fills the spirits once from this squad's own table; the lookups in the loop below read them
  // for each attribute. A player without a saved position skips this.
  if (own > 0) club.caleFightSpiritAddZhanli(player, spirits, &bwc.fightSpiritDic);
  const UserData::PlaceBonus placed = club.placeBonus(own, place.formationId);

  Terms t;
  if (own > 0)
    t.stadium = StadiumData::getInstance()->getStadiumAddValue(club.teamInfo.getClub(), bwc.getFiledLevel()) / 100.0;
  t.rate = placed.rate + power::trainingOf(player).rate;
  t.wound = bwc.woundRate(player);
  // Position and club count for the place shown, unlike the bonuses above that use the saved
  // position.
  t.position = club.getPositionRate(player.getSelfPosition(), place.position, place.formationId);
  t.club = club.getClubAddValueWithParam(place.position, place.addClubId, place.addClubValue);
  CardBars all;
  for (int slot = 0; slot < static_cast<int>(all.size()); ++slot) {
    // The slot is the bar's place on the screen and the kind is the attribute's number. The
    // collection bonuses take the slot, the other lookups the kind, so the two mustn't be swapped.
    const int kind = power::kShownKinds[slot];
    t.base = base.of(kind);
    t.training = training.of(kind);
    // The bond's general points go to each attribute and its single points to one: with 5 from
    // sublimation, 3 for all and 4 single, that one gets 12 and the others 8.
    t.growth = rise.points.of(kind) + bond.all + (kind == bond.kind ? bond.single : 0);
    // The sublimation rate is in tenths of a percent, so 25 adds 2.5.
    t.percent = relations.of(kind) + skin.of(kind) + rise.rate.of(kind) / 10.0;
    t.collection = club.getEquipCollectAdd(own, slot) + club.getPlayerCollectAdd(own, slot);
    t.equipment = gear.ofKind(player.getId(), kind);
    t.spiritPercent = FightSpiritData::getInstance()->getFightSpiritAddByType(kind, kPercent, &spirits);
    t.flat = placed.flat + FightSpiritData::getInstance()->getFightSpiritAddByType(kind, kFlat, &spirits) +
             CommonSuperTrain::getInstance()->getPlayerAdd(kFlat, kind, player);
    if (honour) t.flat += power::buildingBonus(club, player, kind);
    all[static_cast<size_t>(slot)] = bar(t);
  }
  return all;
}

power::Kinds<double> relationsOf(const PlayerInstanceVo& player) {
  // relationPercents() works on a copy, so the caller's player can't be changed by it.
  PlayerInstanceVo copy = player;
  return squad().relationPercents(copy);
}

// Sets the wound to 100 and the stadium to 0 in a copy of the terms, then uses the shared formula.
CardBar firstHonourBar(const Terms& terms) {
  Terms t = terms;
  t.wound = 100;
  t.stadium = 0;
  return cardValues::firstHonourBar(t);
}

}  // namespace

// The percentages raise base, training and growth together, and the collection is added after
// that: 100, 20 and 30 with 10 percent and a collection of 5 give 170 before the other factors.
CardBar regularBar(const Terms& t) {
  const double points = raised(t.base + t.training + t.growth, t.percent + t.stadium) + t.collection;
  return {static_cast<int>(points * percent(t.position) * more(t.club) * factorOf(t)), bonusOf(t)};
}

CardBar honourBar(const Terms& t) {
  const double points = raised(t.base, t.percent + t.stadium) + t.collection + t.training;
  return {static_cast<int>(static_cast<int>(points * percent(t.position) * more(t.club)) * factorOf(t)), bonusOf(t)};
}

CardBars firstBars(const PlayerInstanceVo& player, const CardPlace& place) {
  if (player.getHonourStaus() != 1) return barsOf(player, place, relationsOf(player), cardValues::firstBar);
  // The first bars of an honour player count the worn kit alone, with the same percentage for each
  // attribute, and leave the relations out.
  power::Kinds<double> kit{};
  kit.fill(squad().getPercentByCloth(player));
  return barsOf(player, place, kit, firstHonourBar);
}

CardBars bars(const PlayerInstanceVo& player, const CardPlace& place) {
  return barsOf(player, place, relationsOf(player), player.getHonourStaus() == 1 ? honourBar : regularBar);
}

int rating(const PlayerInstanceVo& player, const CardPlace& place) {
  UserData& club = user();
  const int own = player.getPosition();
  const float placed = static_cast<float>(player.getZhanLi()) * percent(squad().woundRate(player)) *
                       percent(club.getPositionRate(player.getSelfPosition(), place.position, place.formationId)) *
                       more(club.getClubAddValueWithParam(place.position, place.addClubId, place.addClubValue));

  // placeBonus() counts the saved position. Only the stadium's cheer has to count for the shown position instead.
  UserData::PlaceBonus bonus = club.placeBonus(own, place.formationId), saved, shown;
  club.getPlayerStadiumCheerAdd(saved.flat, saved.rate, own, place.formationId);
  club.getPlayerStadiumCheerAdd(shown.flat, shown.rate, place.position, place.formationId);
  // Takes the cheer of the saved position out and puts the shown one in: a flat bonus of 25 with
  // 10 saved and 4 shown becomes 19.
  bonus.flat += shown.flat - saved.flat;
  bonus.rate += shown.rate - saved.rate;

  const power::Training training = power::trainingOf(player);
  // Only the placed value is raised by the rates. The flat bonus counts eight times, so 19 adds
  // 152, and the spirit, training and building points are added as they are.
  return power::rating(power::whole(placed * more(bonus.rate + training.rate)) + 8 * bonus.flat +
                       (own > 0 ? club.spiritPower(player, &squad().fightSpiritDic).flat : 0) + training.points +
                       power::buildingBonus(club, player, 0));
}

}  // namespace bwcCard
