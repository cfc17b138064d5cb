/*
 * Serves stadium levels from common_field, where a row is identified by club and level together.
 */
#include "Data/Grounds/StadiumData.h"

namespace {

constexpr FieldOf<StadiumVo> kStadium[] = {FIELDS(StadiumVo, Id, ClubId, Level, FieldName, Icon, Desc, LevelCoin,
                                                  CompleteDiamond, LevelTime, MaxCoin, ProduceCoin, AddType, AddValue)};
const Table<StadiumVo> stadiumTable{Db::Cache, "common_field", kStadium};

}  // namespace

void StadiumData::getStadiumInfoById(int clubId, int level, StadiumVo& stadium) {
  stadiumTable.one(stadium, "where club_id = ? and level = ?", clubId, level);
}

// The query does not filter by club, so one club's own top level may be lower.
int StadiumData::getStadiumMaxLevel() { return config::integer(Db::Cache, "select max(level) from common_field"); }

int StadiumData::getStadiumAddValue(int clubId, int level) {
  // The value is remembered under both numbers, because the same level can differ between clubs.
  return addValues_.get({clubId, level}, [&] {
    return config::integer(Db::Cache, "select add_value from common_field where club_id = ? and level = ?", clubId,
                           level);
  });
}
