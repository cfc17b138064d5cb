/*
 * Queries kits and the cost of their levels directly from the cached tables, without keeping any
 * results.
 */
#include "Data/Items/TeamClothData.h"

namespace {

constexpr FieldOf<TeamClothVo> kKit[] = {FIELDS(TeamClothVo, Id, Type, Club, Icon, Name, Desc, AddType, AddGrow,
                                                MaxLevel, DebrisId, DebrisIcon, DebrisName, Road, TotalDiamond,
                                                Status)};
const Table<TeamClothVo> kits{Db::Cache, "common_jerseys_info", kKit};

}  // namespace

// Kits with a type above 1 are found by their item alone. For type 1 the club must match too,
// because several clubs can share the item. The item id is passed twice, once for each half of the
// condition.
void TeamClothData::getTeamClothInfo(int itemId, int clubId, TeamClothVo& kit) {
  kits.one(kit, "where (type > 1 and debris_id = ?) or (type = 1 and club = ? and debris_id = ?)", itemId, clubId,
           itemId);
}

int TeamClothData::getClothNeedCount(int level) {
  return config::integer(Db::Cache, "select need_num from common_jerseys_level where level = ?", level);
}

int TeamClothData::getClubClothId(int clubId) {
  return config::integer(Db::Cache, "select id from common_jerseys_info where type = 1 and club = ?", clubId);
}

int TeamClothData::getClubClothIcon(int clubId) {
  return config::integer(Db::Cache, "select icon from common_jerseys_info where type = 1 and club = ?", clubId);
}
