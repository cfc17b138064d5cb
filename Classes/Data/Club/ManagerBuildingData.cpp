/*
 * Reads the levels of the manager's office: one level's record, all of them by level, the highest
 * level, or the open level of one. The highest level is taken from the table, so adding rows there
 * raises it without a change here.
 */
#include "Data/Club/ManagerBuildingData.h"

namespace {

using Vo = ManagerBuildingVo;
constexpr Field kOffice[] = {FIELDS(ManagerBuildingVo, Id, Level, OpenLevel, Desc, Coin, LevelTime, Diamond, Icon)};
const Table<Vo> table{Db::Cache, "common_manager_building", kOffice};

}  // namespace

void ManagerBuildingData::getManagerBuildingDataByLevel(int level, Vo& office) {
  table.one(office, "where level = ?", level);
}

void ManagerBuildingData::getAllManagerBuildingData(Dictionary<Vo>& levels) { table.all(levels, &Vo::mLevel); }

int ManagerBuildingData::getManagerBuildingMaxLevel() {
  return config::integer(Db::Cache, "select max(level) from common_manager_building");
}

int ManagerBuildingData::getOpenLevel(int level) {
  return config::integer(Db::Cache, "select open_level from common_manager_building where level = ?", level);
}
