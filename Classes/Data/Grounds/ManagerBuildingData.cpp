/*
 * Serves the levels of the manager office from common_manager_building, as full records or as
 * single numbers fetched with their own SQL.
 */
#include "Data/Grounds/ManagerBuildingData.h"

namespace {

constexpr FieldOf<ManagerBuildingVo> kOffice[] = {
    FIELDS(ManagerBuildingVo, Id, Level, OpenLevel, Desc, Coin, LevelTime, Diamond, Icon)};
const Table<ManagerBuildingVo> managerBuildingTable{Db::Cache, "common_manager_building", kOffice};

}  // namespace

void ManagerBuildingData::getManagerBuildingDataByLevel(int level, ManagerBuildingVo& office) {
  managerBuildingTable.one(office, "where level = ?", level);
}

void ManagerBuildingData::getAllManagerBuildingData(Dictionary<ManagerBuildingVo>& levels) {
  managerBuildingTable.all(levels, &ManagerBuildingVo::mLevel);
}

int ManagerBuildingData::getManagerBuildingMaxLevel() {
  return config::integer(Db::Cache, "select max(level) from common_manager_building");
}

// The argument is an office level and the result a stadium level, so the two must not be mixed up
// when they are compared.
int ManagerBuildingData::getOpenLevel(int level) {
  return config::integer(Db::Cache, "select open_level from common_manager_building where level = ?", level);
}
