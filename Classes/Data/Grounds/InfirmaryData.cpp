/*
 * Serves the levels of the infirmary from common_medical_room, as full records or as single
 * numbers fetched with their own SQL.
 */
#include "Data/Grounds/InfirmaryData.h"

namespace {

constexpr FieldOf<InfirmaryVo> kInfirmary[] = {
    FIELDS(InfirmaryVo, Id, Level, Icon, Desc, Coin, LevelTime, Diamond, MakeTime)};
const Table<InfirmaryVo> infirmaryTable{Db::Cache, "common_medical_room", kInfirmary};

}  // namespace

void InfirmaryData::getInfirmaryDataByLevel(int level, InfirmaryVo& infirmary) {
  infirmaryTable.one(infirmary, "where level = ?", level);
}

// The key is the level, so callers can look up the next level directly.
void InfirmaryData::getAllInfirmaryData(Dictionary<InfirmaryVo>& levels) {
  infirmaryTable.all(levels, &InfirmaryVo::mLevel);
}

int InfirmaryData::getInfirmaryMaxLevel() {
  return config::integer(Db::Cache, "select max(level) from common_medical_room");
}

// Reads the one column without filling a whole record.
int InfirmaryData::getMakeTimeByLevel(int level) {
  return config::integer(Db::Cache, "select make_time from common_medical_room where level = ?", level);
}
