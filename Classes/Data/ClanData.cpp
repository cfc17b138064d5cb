/*
 * Loads the clan emblems of one type, in ascending id order, into a dictionary by emblem id.
 */
#include "Data/ClanData.h"

namespace {

constexpr Field kEmblem[] = {FIELDS(ClanIconVo, Id, Icon, Type)};
const Table<ClanIconVo> emblemTable{Db::Cache, "common_corps_two_create_icon", kEmblem};

}  // namespace

void ClanData::getClanIconDic(int type, Dictionary<ClanIconVo>& emblems) {
  emblemTable.all(emblems, &ClanIconVo::mId, "where type = ? order by id asc", type);
}
