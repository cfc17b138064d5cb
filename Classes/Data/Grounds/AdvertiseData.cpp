/*
 * Serves the levels of the advertising building from common_ad_center, as full records or as
 * single numbers fetched with their own SQL.
 */
#include "Data/Grounds/AdvertiseData.h"

namespace {

// Gainfans has no inner capital to match the underscore in gain_fans, so its column is named by
// hand.
constexpr FieldOf<AdCenterVo> kAdCenter[] = {
    FIELDS(AdCenterVo, Id, Level, Size, Icon, Desc, Condition, Coin, LevelTime, Diamond),
    {"gain_fans", &AdCenterVo::mGainfans}};
const Table<AdCenterVo> levels{Db::Cache, "common_ad_center", kAdCenter};

}  // namespace

void AdvertiseData::getAdvertiseDataByLevel(int level, AdCenterVo& record) {
  levels.one(record, "where level = ?", level);
}

// The key is the level, not the row id.
void AdvertiseData::getAllAdvertiseData(Dictionary<AdCenterVo>& all) { levels.all(all, &AdCenterVo::mLevel); }

int AdvertiseData::getAdvertiseMaxLevel() {
  return config::integer(Db::Cache, "select max(level) from common_ad_center");
}

int AdvertiseData::getLevelTimeByLevel(int level) {
  return config::integer(Db::Cache, "select level_time from common_ad_center where level = ?", level);
}
