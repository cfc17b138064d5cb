/*
 * Calculates the bonuses that collected players and equipment sets give, and finds out what can be
 * added to the collections. The bonus functions start from zero at each call, add up the levels,
 * stars or complete sets, and put the total of the eight kinds into the ninth slot. The check
 * functions compare cards or pieces with the collections, note there what has become possible, and
 * return whether or for which type of set there is something to do.
 */
#include "Data/Items/CommonEquipCollectData.h"
#include "Data/Players/CommonPlayerCollectData.h"
#include "Data/Players/PlayerData.h"
#include "Data/Records/EquipmentInstanceVo.h"
#include "Util/Team/ClubIcons.h"
#include "Util/Team/EquipCollection.h"
#include "Util/Team/UserData.h"

// The collections of players and of equipment: their bonuses, and what can be added to them.

namespace {

// Slot 8 is the total of slots 0 to 7. It is cleared first, so a repeated call does not count the
// old total again.
void addUp(KindValues& values) {
  values[8] = 0;
  for (size_t slot = 0; slot < 8; ++slot) values[8] += values[slot];
}

// The type of set that a piece can belong to, and the bit that stands for this type in the result
// of checkEquipActive().
struct Collection {
  int type, bit;
};
Collection collectionOf(int category) {
  switch (category) {
    case 1:
      return {1, 1};
    case 2:
    case 3:
      return {2, 2};
    case 4:
    case 6:
      return {3, 4};
    case 5:
      return {4, 8};
  }
  // Any other category is compared with the places of type 1, but its bit is 0, so a match is
  // noted without showing in the returned mask.
  return {1, 0};
}

// The number has to match in each case. The type of the place then decides which property of the
// piece is compared, and an unknown type matches nothing.
bool suits(const EquipAchieveVo& place, const EquipmentInstanceVo& piece) {
  if (place.getEquipNum() != piece.getNumber()) return false;
  switch (place.getEquipType()) {
    case 1:
      return place.getEquipValue() == piece.getEid();
    case 2:
      return place.getEquipValue() == piece.getIcon();
    case 3:
      return place.getEquipValue() == piece.getRelationId();
  }
  return false;
}

int clubOf(int playerId) {
  PlayerInstanceVo card;
  PlayerData::getInstance()->getPlayerInfoById(playerId, card);
  return card.getClub();
}

}  // namespace

void UserData::calePlayerCollectAddZhanli() {
  playerCollectAdd = {};
  CommonPlayerCollectData* tables = CommonPlayerCollectData::getInstance();
  if (teamInfo.getPlayerColLevel() > 0) {
    Dictionary<PlayerAchieveLevelVo> levels;
    tables->getAllPlayerColLevelDic(levels);
    // The rows of all levels up to the one reached count together: at level 3, those of levels 1,
    // 2 and 3.
    for (auto [level, row] : levels) {
      if (level > teamInfo.getPlayerColLevel()) continue;
      handPlayerColData(row.getAddType1(), row.getAddValue1());
      handPlayerColData(row.getAddType2(), row.getAddValue2());
    }
  }
  // The ids are joined into one text such as "101,205", so that the tables are asked once for all
  // players with a star.
  std::string ids;
  for (auto [id, player] : playerCollectDic)
    if (player.getStar() > 0) ids += (ids.empty() ? "" : ",") + std::to_string(player.getPlayerId());
  if (!ids.empty()) tables->getAllPlayerAddTypeAndValue(ids, playerCollectDic);
  for (auto [id, player] : playerCollectDic)
    if (player.getStar() > 0) handPlayerColData(player.getAddType(), player.getAddValue());
  addUp(playerCollectAdd);
}

// Mode 0 asks whether anything in the whole collection can be added or raised. Modes 1 and 2 are
// about one player, and mode 2 also needs a star above 1. If the user has less than the first star
// costs, the answer is 0 and nothing is noted.
int UserData::checkPlayerActive(int playerId, int star, int mode) {
  if (teamInfo.getPlayerColPro() < CommonPlayerCollectData::getInstance()->getComStar1Cost()) return 0;
  const auto fits = [&](int club) { return club == teamInfo.getIcon() || isGeneralClub(club); };
  if (mode == 0) {
    for (auto [id, player] : playerCollectDic) {
      if (player.getStar() == 0) return 1;
      // A player with 8 stars and a maximum of 9 still counts, but one with 9 stars does not.
      if (player.getStar() <= 8 && player.getStar() < player.getMaxStar() && fits(player.getClub())) return 1;
    }
    return 0;
  }
  if (playerId <= 0 || (mode != 1 && (mode != 2 || star <= 1))) return 0;
  if (PlayerAchieveVo* player = playerCollectDic.at(playerId)) {
    if (mode == 1) return player->getStar() == 0;
    if (!fits(player->getClub())) return 0;
    // The maximum never falls: after a card with 5 stars, one with 3 leaves it at 5.
    player->setMaxStar(std::max(player->getMaxStar(), star));
    return player->getStar() < player->getMaxStar();
  }
  // A player who is not in the collection yet gets an entry even if the result is 0, which happens
  // in mode 2 when his club does not fit.
  PlayerAchieveVo& player = playerCollectDic.need(playerId);
  player.setPlayerId(playerId);
  player.setClub(clubOf(playerId));
  const bool raised = mode == 2 && fits(player.getClub());
  player.setMaxStar(raised ? star : 1);
  return mode == 1 || raised;
}

int UserData::caleEquipCollectAddZhanli() {
  equipCollectAdd = {};
  for (auto [key, set] : equipCollectDic) {
    // Only a complete set gives its bonus: 4 of 4 counts, 3 of 4 does not, and neither does an
    // empty set with 0 of 0.
    if (set.getNum() != set.getTotleNum() || set.getNum() <= 0) continue;
    const auto* slot = std::ranges::find(power::kShownKinds, set.getAddType());
    if (slot != std::end(power::kShownKinds))
      equipCollectAdd[static_cast<size_t>(slot - power::kShownKinds)] += set.getAddValue();
  }
  addUp(equipCollectAdd);
  return equipCollectAdd[8];
}

int UserData::checkEquipActive(const EquipmentInstanceVo* piece, bool all) {
  CommonEquipCollectData* tables = CommonEquipCollectData::getInstance();
  CommonEquipCollectData::Rows places;
  tables->getAllCheckDic(places);
  int gained = 0;
  const auto check = [&](const EquipmentInstanceVo& candidate) {
    const Collection group = collectionOf(candidate.getCategory());
    for (auto [key, place] : places) {
      if (place.getType() != group.type || !suits(place, candidate)) continue;
      const int set = place.getMinType(), position = place.getPosition();
      if (position < 1 || position > equipCollection::kPositions) continue;
      // Only activated positions are skipped. One that is already held is noted again and sets its
      // bit, so the mask tells what can be activated and not just what is new.
      if (equipCollection::stateOf(equipCollectDic, group.type, set, position) > equipCollection::kHeld) continue;
      equipCollection::note(equipCollectDic, group.type, set, position, equipCollection::kHeld);
      gained |= group.bit;
    }
  };
  // A valid piece is checked alone unless "all" is set; otherwise the user's whole equipment is
  // checked.
  if (piece && piece->getEid() >= 1 && !all)
    check(*piece);
  else
    for (auto [id, owned] : equipmentDic) check(owned);
  return gained;
}
