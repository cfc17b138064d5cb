/*
 * Works out the eight bars and the rating on a player's card from the user's data. For the bars,
 * termsOf() gathers what counts for each attribute into Terms, and barsOf() runs one of the
 * formulas over the eight of them; the formulas differ in which terms they use and at which step
 * these join in. bareBars() and rating() go their own way without Terms. Two positions run through
 * the code: the one saved in the player's record and the one the card is shown for, and mixing
 * them up changes the numbers.
 */
#include "Scenes/Cards/CardInfo/CardValues.h"

#include "Data/Grounds/StadiumData.h"
#include "Data/Growth/CommonSuperTrain.h"
#include "Data/Items/FetterGiftData.h"
#include "Data/Items/FightSpiritData.h"
#include "Data/Players/SkillData.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Power/PlayerPower.h"
#include "engine/base/whole.h"

namespace cardValues {

namespace {

using power::more;
using power::percent;
using power::whole;
using AllTerms = std::array<Terms, 8>;

constexpr int kFlat = 1, kPercent = 2;  // how a bonus of fight spirits or super training counts

// Percentages are summed by the callers and applied once, not compounded: 200 points with 10 and 5
// percent give 200 * 1.15 = 230.
double raised(int points, double percents) { return points * (1 + percents / 100); }
int onPitch(const Terms& t, double value) {
  return toWhole(value * percent(t.wound) * percent(t.position) * more(t.club));
}
// Rounds through another helper than onPitch() and multiplies in another order, so merging the two
// could shift a bar by a point.
int bonusOnPitch(const Terms& t, int points) {
  return whole(more(t.club) * percent(t.position) * percent(t.wound) * static_cast<float>(points));
}

CardBar inClub(const Terms& t, double value) {
  // Spirits and rate multiply each other: 10 percent and a rate of 500 give 1.10 * 1.05 = 1.155,
  // so 210 points become 242.55 and are cut to 242. The flat points join after this factor and
  // only in the bonus part.
  const double factor = (1 + t.spiritPercent / 100.0) * (1 + t.rate / 10000.0);
  return {static_cast<int>(onPitch(t, value) * factor),
          static_cast<int>(bonusOnPitch(t, t.badge + t.equipment + t.coach) * factor + t.flat)};
}

// The stadium's bonus counts if "stadiumAt", a position in the lineup, is 1 or higher.
AllTerms termsOf(const PlayerInstanceVo& player, const CardPlace& place, int stadiumAt) {
  UserData& club = user();
  // This is the saved position; place.position is the shown one. Coaches, wrong-position loss and
  // set bonus follow the shown one, while spirits, place bonus, collections and badges go by the
  // saved one.
  const int own = player.getPosition();
  const power::Kinds<int> base = power::attributesOf(player), training = power::additionsOf(player);
  const power::Sublimation rise = power::sublimationOf(player);
  const power::Bond bond = power::bondOf(place.own ? favourLevel(player.getPlayerId()) : 0, player.getSkillId1());
  const power::Kinds<double> relations = power::relationPercents(club, player);
  const power::Kinds<int> skin = club.skinPercents(player);
  const UserData::Glory glory = club.gloryOf(player);
  PlayerCoachInfoVo coaches;
  if (place.position != 0) club.calcCoachTeamPlayerZhanli(place.position, place.formationId, &coaches);
  // The order must match power::kShownKinds, because the loop below picks from this array by slot.
  const int coach[] = {coaches.getShemen(),    coaches.getChuanqiu(), coaches.getDaiqiu(), coaches.getJiewei(),
                       coaches.getQiangduan(), coaches.getDingren(),  coaches.getPujiu(),  coaches.getVs1()};
  UserData::FightSpiritAdds spirits;
  if (own > 0) club.caleFightSpiritAddZhanli(player, spirits);
  const UserData::PlaceBonus placed = club.placeBonus(own, 0);

  // These terms are the same for the eight attributes and are copied into each slot before its own
  // terms are filled in.
  Terms common;
  if (stadiumAt >= 1)
    common.stadium =
        StadiumData::getInstance()->getStadiumAddValue(club.teamInfo.getClub(), club.teamInfo.getStadiumLevel()) /
        100.0;
  common.rate = placed.rate + power::trainingOf(player).rate;
  common.wound = club.getWoundRate(player.getWound());
  common.position = club.getPositionRate(player.getSelfPosition(), place.position, place.formationId);
  common.club = club.getClubAddValueWithParam(place.position, place.addClubId, place.addClubValue);

  AllTerms all;
  FightSpiritData& spiritData = *FightSpiritData::getInstance();
  for (int slot = 0; slot < 8; ++slot) {
    // Some sources are asked by slot, the place in the shown order, and others by kind. The two
    // numbers aren't interchangeable.
    const int kind = power::kShownKinds[slot];
    Terms& t = all[static_cast<size_t>(slot)] = common;
    t.base = base.of(kind);
    t.training = training.of(kind);
    // The single part of the bond goes to one attribute only: with 20 points from sublimation, 5
    // for all and 12 single, that attribute grows by 37 and the others by 25.
    t.growth = rise.points.of(kind) + bond.all + (kind == bond.kind ? bond.single : 0);
    // The sublimation rate comes in tenths of a percent, so 35 adds 3.5.
    t.percent = relations.of(kind) + skin.of(kind) + rise.rate.of(kind) / 10.0;
    t.glory = glory.points.of(kind);
    t.gloryPercent = glory.percent.of(kind);
    t.collection = club.getEquipCollectAdd(own, slot) + club.getPlayerCollectAdd(own, slot);
    t.badge = club.getPlayerShowBadgeAdd(own, place.formationId, slot);
    t.equipment = club.getEquiptItemZhanli(player.getId(), kind);
    t.coach = coach[slot];
    t.spiritPercent = spiritData.getFightSpiritAddByType(kind, kPercent, &spirits);
    t.flat = placed.flat + spiritData.getFightSpiritAddByType(kind, kFlat, &spirits) +
             CommonSuperTrain::getInstance()->getPlayerAdd(kFlat, kind, player) +
             power::buildingBonus(club, player, kind);
  }
  return all;
}

CardBars barsOf(const AllTerms& all, CardBar (*bar)(const Terms&)) {
  CardBars bars;
  std::ranges::transform(all, bars.begin(), bar);
  return bars;
}

}  // namespace

// Collection points join after the percentages but still shrink with an injury or a wrong
// position; the badge is added whole. With base 100, training 20, 15 percent in total and
// collection 7, onPitch() gets 138 + 7 = 145.
CardBar firstBar(const Terms& t) {
  return {onPitch(t, raised(t.base + t.training + t.growth, t.percent + t.stadium) + t.collection),
          t.badge + bonusOnPitch(t, t.equipment + t.coach)};
}

// Unlike in firstBar(), the badge is scaled along with equipment and coach, inside inClub().
CardBar ownedBar(const Terms& t) {
  return inClub(
      t, raised(t.base + t.training + t.growth + t.glory, t.percent + t.stadium + t.gloryPercent) + t.collection);
}

// Training stays outside both the percentages and the pitch factors here, whereas honourBar() lets
// the pitch factors act on it. Neither uses growth.
CardBar firstHonourBar(const Terms& t) {
  return {onPitch(t, raised(t.base + t.glory, t.percent + t.stadium) + t.collection) + t.training,
          t.badge + bonusOnPitch(t, t.equipment + t.coach)};
}

CardBar honourBar(const Terms& t) {
  return inClub(t, raised(t.base + t.glory, t.percent + t.stadium + t.gloryPercent) + t.collection + t.training);
}

CardBar gloryBar(const Terms& t) {
  const int clubPercent = t.club / 100;  // whole percents only
  const auto scaled = [&](double value) {
    // The value has to come first, so that the divisions are done in double; t.wound / 100 on its
    // own would turn 90 into 0. A set bonus of 1250 counts as 12 percent.
    return toWhole(value * t.wound / 100 * t.position / 100 * (1 + clubPercent / 100.0));
  };
  return {scaled(raised(t.base + t.training + t.glory, t.stadium + t.gloryPercent)), t.badge + scaled(t.equipment)};
}

CardBars firstBars(const PlayerInstanceVo& player, const CardPlace& place) {
  return barsOf(termsOf(player, place, player.getPosition()), firstBar);
}

CardBars ownedBars(const PlayerInstanceVo& player, const CardPlace& place) {
  return barsOf(termsOf(player, place, place.position), ownedBar);
}

CardBars firstHonourBars(const PlayerInstanceVo& player, const CardPlace& place) {
  AllTerms all = termsOf(player, place, player.getPosition());
  if (place.formationId == user().teamInfo.getformationId() && place.position == player.getPosition())
    for (Terms& terms : all) terms.coach = 0;
  return barsOf(all, firstHonourBar);
}

CardBars honourBars(const PlayerInstanceVo& player, const CardPlace& place) {
  return barsOf(termsOf(player, place, place.position), honourBar);
}

CardBars gloryBars(const PlayerInstanceVo& player, const CardPlace& place) {
  AllTerms all = termsOf(player, place, player.getPosition());
  if (Terms& shooting = all.front(); !place.own) shooting.glory = shooting.gloryPercent = 0;
  return barsOf(all, gloryBar);
}

// The place is ignored, but the parameter keeps the signature that CardMode::Bars asks for.
CardBars bareBars(const PlayerInstanceVo& player, const CardPlace&) {
  const power::Kinds<int> row = power::developedOf(player, {}, {});
  CardBars bars;
  std::ranges::transform(power::kShownKinds, bars.begin(), [&](int kind) { return CardBar{row.of(kind), 0}; });
  return bars;
}

int rating(const PlayerInstanceVo& player, const CardPlace& place) {
  UserData& club = user();
  const int own = player.getPosition();
  // The coach's share for the saved place is exchanged for that of the shown one: a stored 5000
  // with 250 saved and 300 shown gives 5050.
  const int base = player.getZhanLi() + club.calcCoachTeamPlayerZhanli(place.position, place.formationId) -
                   club.calcCoachTeamPlayerZhanli(own, club.teamInfo.getformationId());

  // Of this bonus, only the share of the stadium's cheers follows the formation that is shown; the rest follows the
  // saved one.
  UserData::PlaceBonus bonus = club.placeBonus(own, 0), saved, shown;
  club.getPlayerStadiumCheerAdd(saved.flat, saved.rate, own, 0);
  club.getPlayerStadiumCheerAdd(shown.flat, shown.rate, own, place.formationId);
  bonus.flat += shown.flat - saved.flat;
  bonus.rate += shown.rate - saved.rate;

  const power::Stand stand{club.getPositionRate(player.getSelfPosition(), place.position, place.formationId),
                           club.getClubAddValueWithParam(place.position, place.addClubId, place.addClubValue), bonus};
  return power::rating(power::powerInClub(player, base, stand, own >= 1 ? club.spiritPower(player).flat : 0));
}

power::Bond bondAt(int favourLevel, const PlayerInstanceVo& player) {
  PlayerFetterVo favour;
  FetterGiftData::getInstance()->getPlayerFetterDataByLevel(favourLevel, favour);
  return {favour.getPropBonusAll(), favour.getPropBonusSingle(),
          SkillData::getInstance()->getSkillAddTypeById(player.getSkillId1())};
}

// A player without a favour record counts as level 1. Level 0 is what termsOf() passes for players
// who aren't the user's own.
int favourLevel(int playerId) {
  const PlayerFetterItemVo* favour = user().playerFetterDic.at(playerId);
  return favour ? favour->getLevel() : 1;
}

}  // namespace cardValues
