/*
 * Computes powers and ratings for a squad that is either the national team's or the melee's. A
 * player's own power comes from his development and percentages, plus equipment outside the melee;
 * placedPower() adjusts it to position, formation and bonus, and rating() turns the result into a
 * rating. In the melee the bench powers are summed by line in tibuZhanliDic, and starters get a
 * share of the sum for their line. The sums must therefore be ready before starters are computed.
 */
#include "Util/Team/NationUserData.h"

#include <cmath>

#include "Util/Players/PlayerUtil.h"
#include "Util/Power/Outfit.h"
#include "Util/Power/PlayerPower.h"

void NationUserData::purgeSelf() {
  dropSquad();
  mMyStatus = mTimeStatus = mMatchStatus = meleeFlag_ = 0;
}

// Leaves the status fields and the melee flag alone, so that setPromoteMeleeSyncFlag() can drop
// the squad after it has stored the new flag.
void NationUserData::dropSquad() {
  SquadData::purgeSelf();
  playerNationDic.clear();
  clothDic.clear();
  equipCollectAdd = {};
  tibuZhanliDic.clear();
}

void NationUserData::setPromoteMeleeSyncFlag(int flag) {
  // Setting the same flag again must not throw away a squad that is already loaded.
  if (flag == meleeFlag_) return;
  meleeFlag_ = flag;
  dropSquad();
}

// The pointers lead to entries of playerNationDic, so they must not be kept after dropSquad()
// clears it.
std::vector<const NationPlayerInfoVo*> NationUserData::selectedPlayers() const {
  std::vector<const NationPlayerInfoVo*> selected;
  for (auto [place, candidate] : playerNationDic)
    if (candidate.inSquad()) selected.push_back(&candidate);
  return selected;
}

double NationUserData::getPercentByCloth(const Player& player) const {
  return power::kitPercent(player, clothAddDic, kit().club, getFormationId(), false);
}

power::Kinds<double> NationUserData::relationPercents(const Player& player) const { return relationsWithKit(player); }

int NationUserData::developedPower(const Player& player, const power::Kinds<double>& percents) const {
  using namespace power;
  const Sublimation rise = sublimationOf(player);
  const Kinds<int> skin = skinPercents(player);
  Kinds<double> all{}, shares{};
  // The rates of the sublimation are in tenths of a percent: skin 5, rate 25 and relation 3 give 5
  // + 2.5 + 3 = 10.5 percent for that kind.
  for (const int kind : kKinds) all.add(kind, skin.of(kind) + (rise.rate.of(kind) / 10.0 + percents.of(kind)));
  return raise(developedOf(player, rise, bondOf(favourOf(player), player)), all, shares) +
         user().getPlayerSkillBreakZhanliValue(player.getSkillId1(), player.getSkillBreakLv());
}

int NationUserData::ownPower(const Player& player) const {
  power::Kinds<double> shares{};
  // The last slot of equipCollectAdd holds the sum of the others; players who don't start get 0
  // from it.
  return developedPower(player, relationPercents(player)) +
         EquipPower(equipmentDic, equipRemouldDic, equipSoulDic, kGearRule).ofPlayer(player.getId(), shares) +
         getEquipCollectAdd(player.getPosition(), equipCollectAdd.size() - 1);
}

int NationUserData::ownMeleePower(const Player& player) const {
  power::Kinds<double> kit{};
  // The percentage of the kit applies equally to each kind. It stands in for the relations that
  // ownPower() uses.
  kit.fill(getPercentByCloth(player));
  return developedPower(player, kit);
}

int NationUserData::calcPlayerZhanli(Player& player, bool recompute) {
  // Without "recompute" the rating is based on the power stored earlier, which saves the sums over
  // equipment and development.
  if (recompute) player.setZhanLi(ownPower(player));
  player.setZonghe(power::rating(
      power::placedPower(player, player.getZhanLi(), getFormationId(), setBonus.value, {}, woundRate(player))));
  return player.getZonghe();
}

void NationUserData::calcAllPlayerZhanli() {
  using namespace power;
  for (auto [id, player] : playerDic)
    player.setZonghe(rating(placedPower(player, player.getZhanLi(), getFormationId(), setBonus.value,
                                        trainingOf(player), woundRate(player))));
}

void NationUserData::recompute() {
  SquadData::recompute();
  for (auto [position, player] : playerBattleDic) calcPlayerZhanli(player, true);
}

void NationUserData::loaded() {
  // The order matters: the bench sums come first, since updataShoufaZhali() adds a share of them
  // to the starters' powers, and calcAllPlayerZhanli() rates the powers stored by then.
  updataTibuZhali();
  updataShoufaZhali();
  updatePlayerBattleDic();
  calcAllPlayerZhanli();
}

// ---- the bench supports the line that each of its players belongs to

void NationUserData::addSupport(Player& player, int own) {
  // The bonus is 0 because the set bonus does not raise what the bench gives.
  const int power = power::placedPower(player, own, getFormationId(), 0, power::trainingOf(player));
  player.setZonghe(power::rating(power));
  player.setZonghe3(player.getZonghe());
  // getRecruit() tells which line a bench player supports. Powers of 2000 and 3010 for the same
  // line add up to 5010.
  const int before = numberIn(tibuZhanliDic.at(player.getRecruit()));
  tibuZhanliDic.set(player.getRecruit(), make<Box<int>>(before + power));
}

int NationUserData::supportOf(int position, int formationId) const {
  constexpr float kShare = 0.05f;
  const int line = power::linesOf(user().formationName(formationId)).at(position);
  // A line with a sum of 5010 gives each of its starters 5 percent, 250.5, rounded down to 250. A
  // position without a line gets nothing.
  return line > 0 ? power::whole(std::floor(kShare * static_cast<float>(numberIn(tibuZhanliDic.at(line))))) : 0;
}

void NationUserData::updataTibuZhali() {
  tibuZhanliDic.clear();
  for (auto [id, player] : playerDic)
    if (player.getPosition() > 0 && !isStarter(player)) addSupport(player, player.getZhanLi());
}

void NationUserData::updataShoufaZhali() {
  using namespace power;
  for (auto [id, player] : playerDic) {
    if (!isStarter(player)) continue;
    // Replaces the stored power by one that contains the support, so updataTibuZhali() has to run
    // before this.
    player.setZhanLi(ownMeleePower(player) + supportOf(player.getPosition(), getFormationId()));
    player.setZonghe3(
        rating(placedPower(player, player.getZhanLi(), getFormationId(), setBonus.value, trainingOf(player))));
  }
}

// ---- an arrangement that is not saved

SquadRatings NationUserData::ratingsOf(const Arrangement& arrangement, int formationId, int bonus) {
  // powerAt() reads these sums through supportOf(), so they are built for the tried arrangement
  // before the base class rates it. Outside the melee they stay empty.
  tibuZhanliDic.clear();
  for (const Placed& placed : arrangement) {
    const Player* player = inMelee() && !placed.starts() ? playerDic.at(idOf(*placed.player)) : nullptr;
    if (!player) continue;
    Player tried = *player;  // a copy, so that his own rating stays as it is
    // The power has to be computed for the tried place, not for the one he holds in the saved
    // lineup.
    tried.setPosition(placed.position);
    addSupport(tried, ownMeleePower(tried));
  }
  SquadRatings ratings = SquadData::ratingsOf(arrangement, formationId, bonus);
  ratings.wound = false;  // the pitch of this squad has no mark for injuries
  return ratings;
}

int NationUserData::powerAt(Player& player, int position, int formationId, int bonus) {
  // The position and formation come from the arrangement being tried; the support follows the line
  // of that position, which may differ from the saved one.
  const int own = inMelee() ? ownMeleePower(player) + supportOf(position, formationId) : ownPower(player);
  return power::placedPower(player, own, formationId, bonus, power::trainingOf(player), woundRate(player));
}
