/*
 * Computes a raw power from the attributes and this squad's own gear, keeps it in ZhanLi, and
 * makes the rating in Zonghe from it with formation, set bonus, training and wounds. A full
 * recompute regroups the squad before it rates the lineup, since the ratings read the set bonus.
 * The remaining overrides adjust country and gear when players join or change places.
 */
#include "Util/Team/BwcUserData.h"

#include "Data/Grounds/StadiumData.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Power/EquipPower.h"
#include "Util/Power/Outfit.h"
#include "Util/Power/PlayerPower.h"
#include "Util/Team/ClubIcons.h"

void BwcUserData::purgeSelf() {
  SquadData::purgeSelf();
  mClubId = mCountryId = mFiledLevel = 0;
}

Squad::Kit BwcUserData::kit() const { return {user().teamInfo.getClub(), clothInfo.getDebrisId()}; }

double BwcUserData::getPercentByCloth(const Player& player) const {
  return power::kitPercent(player, clothAddDic, clubOfIcon(user().teamInfo.getIcon()), getFormationId());
}

// If players who are named in the bonus table earn the bonus, all rows that name them count in the saved lineup. While
// the lineup is being arranged, only the first of these rows counts.
SetBonus BwcUserData::savedBonusOf(const Arrangement& arrangement) const {
  SetBonusRule rule = bonusRule();
  rule.second = SetBonusRule::Second::EveryNamed;
  return setBonusOf(arrangement, rule);
}

// ---- powers

power::Kinds<double> BwcUserData::relationPercents(Player& player) const {
  // The relations are loaded into the player on first use. An empty dictionary counts as not
  // loaded, so a player in the lineup without relations is looked up again on each call.
  if (player.getPosition() != 0 && player.relationDic.empty())
    PlayerUtil::getInstance()->getPlayerRelation(player.getPlayerId(), player, &reformAddDic);
  return relationsWithKit(player);
}

int BwcUserData::ownPower(Player& player) const {
  using namespace power;
  UserData& club = user();
  const int position = player.getPosition();
  const Sublimation rise = sublimationOf(player);
  const Kinds<int> row =
      player.getHonorId() != 0 ? attributesOf(player) : developedOf(player, rise, bondOf(favourOf(player), player));

  // The stadium value is in hundredths of a percent, so 250 gives 2.5, and it helps only players
  // on the pitch.
  const double home =
      position > 0 ? StadiumData::getInstance()->getStadiumAddValue(club.teamInfo.getClub(), getFiledLevel()) / 100.0
                   : 0;
  const Kinds<double> relations = relationPercents(player);
  const Kinds<int> skin = skinPercents(player);
  Kinds<double> percents{}, shares{};
  // All percentages are summed and applied once: skin 10, stadium 2.5, relations 4 and a
  // sublimation rate of 15 per mille make 18.
  for (const int kind : kKinds)
    percents.add(kind, skin.of(kind) + (home + relations.of(kind) + rise.rate.of(kind) / 10.0));

  int sum = EquipPower(equipmentDic, equipRemouldDic, equipSoulDic).ofPlayer(player.getId(), shares) +
            raise(row, percents, shares) + honourGrowth(player, shares) +
            club.getPlayerSkillBreakZhanliValue(player.getSkillId1(), player.getSkillBreakLv()) +
            club.getEquipCollectAdd(position, 8) + club.getPlayerCollectAdd(position, 8);
  // Slot 8 above was the total over the attributes. The single slots go only into "shares", where
  // the spirits need them; adding them to "sum" would count them twice.
  for (int slot = 0; slot < 8; ++slot)
    shares.add(kShownKinds[slot], club.getEquipCollectAdd(position, slot) + club.getPlayerCollectAdd(position, slot));
  if (position <= 0) return sum;
  const UserData::SpiritPower spirits = club.spiritPower(player, &fightSpiritDic);
  // Spirits raise the finished shares, so this must come last. A share of 200 with 10 percent adds
  // 20 to the sum.
  for (int kind = 5; kind <= 16; ++kind) sum = toWhole(shares.of(kind) * (spirits.percent.of(kind) / 100.0) + sum);
  return sum;
}

// The flat spirit power is added after placedPower(), so formation, set bonus, training and wounds
// do not scale it.
int BwcUserData::placed(const Player& player, int own, int formationId, int bonus) const {
  const int spirits = player.getPosition() > 0 ? user().spiritPower(player, &fightSpiritDic).flat : 0;
  return spirits + power::placedPower(player, own, formationId, bonus, power::trainingOf(player), woundRate(player));
}

int BwcUserData::calcPlayerZhanli(Player& player, bool recompute) {
  if (recompute) player.setZhanLi(ownPower(player));
  player.setZonghe(power::rating(placed(player, player.getZhanLi(), getFormationId(), setBonus.value)));
  return player.getZonghe();
}

// The position argument is ignored: the player's own position decides. Neither power nor rating is
// stored.
int BwcUserData::powerAt(Player& player, int, int formationId, int bonus) {
  return placed(player, ownPower(player), formationId, bonus);
}

void BwcUserData::recompute() {
  regroup();
  for (auto [position, player] : playerBattleDic) calcPlayerZhanli(player, true);
}

// Players off the pitch keep the ZhanLi they came with and only get a new rating.
void BwcUserData::loaded() {
  recompute();
  for (auto [id, player] : playerDic)
    if (player.getPosition() <= 0) calcPlayerZhanli(player, false);
}

// ---- changes of the squad

void BwcUserData::joined(Player& player) {
  if (getCountryId() > 0 &&
      (player.getAcademyId() > 0 || PlayerUtil::getIsVipPlayer(player.getPlayerId(), player.getBindPlayer())))
    player.setCountry(getCountryId());
  rate(player);
}

// Removes the spirits as well, whereas tookOff() removes only the equipment.
void BwcUserData::cameIn(Player& player) {
  wornGear().takeOff(player);
  wornGear().takeSpiritsOff(player);
}
