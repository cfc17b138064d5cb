/*
 * Loads the clan's lineup into ClanUserData: formation, bonus, kit, owner's lists, players and
 * corps ids.
 */
#include "Model/Squads/ClanLineup/ClanLineupModel.h"

#include "Model/Squads/Shared/SquadReader.h"
#include "Util/Team/ClanUserData.h"
#include "engine/base/json.h"

namespace {

constexpr FieldOf<PlayerInstanceVo> kRent[] = {FIELDS(PlayerInstanceVo, RentStatus, RentOutUid)};

bool onGetClanLineupInfoCb(const Json::Value& data) {
  ClanUserData& clan = *ClanUserData::getInstance();
  clan.setFormationId(integer(data, "formatId"));
  clan.setBonus.value = integer(data, "clubAdd");
  clan.setBonus.club = integer(data, "clubAddId");
  clan.clothAddDic.clear();
  readWornKit(data, clan);
  readOwnersLists(data, clan);
  readSquadPlayers(data, clan, kRent);
  // An answer without the list leaves the known ids alone, while an empty list clears them.
  if (member(data, "corpsList").isArray()) clan.corpsIdDic.clear();
  // Each id gets the same 1, so only the keys carry information.
  for (const Json::Value& entry : list(data, "corpsList")) clan.corpsIdDic.set(text(entry, "id"), make<Box<int>>(1));
  return true;
}

}  // namespace

constinit const LineupRequests ClanLineupModel::kRequests{
    .load = 1735, .save = 1736, .swap = 1737, .takeOff = 1738, .loaded = &onGetClanLineupInfoCb};
