/*
 * Keeps the cards, gear and bonuses of a competition's squad, and lists the squads that exist so
 * that a change can reach them. The players in playerDic are the source; the lineup and its set
 * bonus are derived from them when the battle flag is 1. Code that moves, adds or removes players
 * in the lineup must therefore set that flag or call recompute().
 */
#include "Util/Team/SquadData.h"

#include "Util/Players/PlayerUtil.h"
#include "Util/Power/Outfit.h"
#include "Util/Power/PlayerPower.h"

namespace {

// Built on first use, inside the first squad's constructor, so it also serves squads that are
// static objects and outlives them. It doesn't own the squads.
std::vector<SquadData*>& squads() {
  static std::vector<SquadData*> made;
  return made;
}

}  // namespace

SquadData::SquadData() { squads().push_back(this); }
SquadData::~SquadData() { std::erase(squads(), this); }
const std::vector<SquadData*>& SquadData::all() { return squads(); }

void SquadData::purgeSelf() {
  mFormationId = mClubId = 0;
  mPlayerSyncFlag = mPlayerBattleSyncFlag = 1;
  playerDic.clear();
  playerBattleDic.clear();
  equipmentDic.clear();
  equipRemouldDic.clear();
  equipSoulDic.clear();
  fightSpiritDic.clear();
  subPositionDic.clear();
  clothInfo = {};
  clothAddDic.clear();
  setBonus = {};
  playerFetterDic.clear();
  reformAddDic.clear();
  skinReformDic.clear();
  honorPlayerDic.clear();
}

// The key joins card and owner, as in "1001-0" for a player without an owner. If the lender's bond
// counts, a lent player is looked up under RentOutUid; if not, a player without an owner has no
// bond.
const PlayerFetterItemVo* SquadData::favourOf(const Player& player) const {
  const bool lenders = owners().lendersBond;
  if (!lenders && player.getUid().empty()) return nullptr;
  const std::string& owner = lenders && player.getRentStatus() != 0 ? player.getRentOutUid() : player.getUid();
  return playerFetterDic.at(formatted("%d-%s", player.getPlayerId(), owner.empty() ? std::string("0") : owner));
}

int SquadData::favourLevel(const Player& player) const {
  const PlayerFetterItemVo* favour = favourOf(player);
  return favour ? favour->getLevel() : 0;
}

power::Kinds<int> SquadData::skinPercents(const Player& player) const {
  const bool byId = owners().skinsById;
  return power::skinPercents(player, skinReformDic, [&](int battleId) {
    return reformAddDic.at(byId ? std::to_string(battleId) : formatted("%d-%s", battleId, player.getUid()));
  });
}

double SquadData::getPercentByCloth(const Player& player) const {
  return power::kitPercent(player, clothAddDic, kit().club, getFormationId());
}

power::Kinds<double> SquadData::relationsWithKit(const Player& player) const {
  power::Kinds<double> sums{};
  if (player.getPosition() == 0) return sums;
  for (auto [id, relation] : player.relationDic) {
    if (!PlayerUtil::isRelationWorn(player.getId(), relation, equipmentDic, &EquipmentInstanceVo::mPid)) continue;
    sums.add(relation.getAddType1(), relation.getAddValue1());
    sums.add(relation.getAddType2(), relation.getAddValue2());
  }
  const double kitBonus = getPercentByCloth(player);
  // The kit counts once for every kind, whether or not a relation raised it: with a kit of 2, a
  // kind at 5 ends at 7 and a kind at 0 ends at 2.
  for (double& sum : sums) sum += kitBonus;
  return sums;
}

void SquadData::calcClothAddValue() {
  if (!user().clothBagDic.empty())
    power::addUpKits(user().clothBagDic, kit().club, clothInfo.getDebrisId(), clothAddDic);
}

void SquadData::addClubPlayers() {
  for (auto [id, owned] : user().playerDic) {
    // Players already here are left alone, so their positions in this squad survive a repeated
    // call.
    if (owned.getRecruit() == 1 || playerDic.has(id)) continue;
    const auto player = make<Player>(owned);
    player->setPosition(0);
    player->setOutStatus(0);  // this status only bars him from the club's lineup
    joined(*player);
    playerDic.set(id, player);
  }
}

void SquadData::clubChanged() {
  if (!playerDic.empty()) recompute();
}

// Returns this squad's copy of a player of the club. The ids alone are not enough: players of other clubs may have the
// same.
PlayerInstanceVo* SquadData::copyOf(const Player& owned) {
  Player* player = playerDic.at(owned.getId());
  if (!player || player->getPlayerId() != owned.getPlayerId()) return nullptr;
  // Owners are compared only if both are known; an empty one on either side counts as a match.
  const bool differ = !player->getUid().empty() && !owned.getUid().empty() && player->getUid() != owned.getUid();
  return differ ? nullptr : player;
}

// Copies the changed card, except for the fields that this squad sets itself.
void SquadData::clubPlayerChanged(const Player& owned) {
  static constexpr FieldOf<PlayerInstanceVo> kSettledHere[] = {
      FIELDS(PlayerInstanceVo, Uid, Position, Position2, Number, IndexId, OutStatus, RentStatus, RentOutUid)};
  Player* player = copyOf(owned);
  if (!player) return;
  if (player != &owned) {
    // The assignment overwrites the whole card, so the old one is kept to restore this squad's own
    // fields from. joined() follows, as it does for a newly added copy.
    const Player before = *player;
    *player = owned;
    copy(*player, before, kSettledHere);
    joined(*player);
  }
  rate(*player);
}

void SquadData::clubPlayerLeft(const Player& owned) {
  if (!copyOf(owned)) return;
  playerDic.remove(owned.getId());
  setPlayerBattleSyncFlag(1);
}

void SquadData::updatePlayerBattleDic() {
  if (!getPlayerBattleSyncFlag()) return;
  // Cleared before the work, so that a nested call through lineup() or bonus() returns at once and
  // doesn't start over.
  setPlayerBattleSyncFlag(0);
  playerBattleDic.clear();
  Arrangement arrangement;
  for (auto [id, player] : playerDic) {
    const int position = positionOf(player);
    // Players outside the lineup are passed on too, with position 0, because a bonus rule may
    // count honour players of the whole squad.
    arrangement.push_back({&player, position});
    if (position > 0) playerBattleDic.set(position, Ref(&player));
  }
  setBonus = savedBonusOf(arrangement);
}

const Dictionary<SubPosVo>& SquadData::benchPlaces() {
  if (subPositionDic.empty()) SubPos::getInstance()->getAllClanSubPos(subPositionDic);
  return subPositionDic;
}

void SquadData::recompute() {
  // place() changes a position without setting the flag, so without this line the update could
  // return early and keep the old lineup.
  setPlayerBattleSyncFlag(1);
  updatePlayerBattleDic();
}

SquadRatings SquadData::storedRatings() {
  power::Averages averages(power::linesOf(user().formationName(getFormationId())));
  for (auto [position, player] : lineup())
    if (isStarter(player)) averages.add(player.getPosition(), ratingOf(player));
  // Power and wound keep their defaults, 0 and false; only the four averages are filled.
  return {averages.all(), averages.forwards(), averages.midfielders(), averages.defenders()};
}

int SquadData::powerAt(Player& player, int position, int formationId, int bonus) {
  // A card with power 10000 that suits the position by 90 percent, with a bonus of 500, gives
  // about 10000 * 0.9 * 1.05 = 9450.
  const int suits = user().getPositionRate(player.getSelfPosition(), position, formationId);
  return power::whole(static_cast<float>(player.getZhanLi()) * power::percent(suits) * power::more(bonus));
}
