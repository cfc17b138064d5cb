/*
 * Serves the levels of the fan shop from common_fans_shop, as full records or as single numbers
 * fetched with their own SQL.
 */
#include "Data/Grounds/BallfanStoreData.h"

namespace {

constexpr FieldOf<BallfanStoreVo> kShop[] = {
    FIELDS(BallfanStoreVo, Id, Level, Icon, Desc, Coin, RequireFans, LevelTime, Diamond, BaseFlow)};
const Table<BallfanStoreVo> ballfanStoreTable{Db::Cache, "common_fans_shop", kShop};

}  // namespace

void BallfanStoreData::getBallfanStoreDataByLevel(int level, BallfanStoreVo& shop) {
  ballfanStoreTable.one(shop, "where level = ?", level);
}

void BallfanStoreData::getAllBallfanStoreData(Dictionary<BallfanStoreVo>& levels) {
  ballfanStoreTable.all(levels, &BallfanStoreVo::mLevel);
}

// Gives the highest fan shop level; AdvertiseData has a method of the same name for its own table.
int BallfanStoreData::getAdvertiseMaxLevel() {
  return config::integer(Db::Cache, "select max(level) from common_fans_shop");
}

int BallfanStoreData::getLevelTimeByLevel(int level) {
  return config::integer(Db::Cache, "select level_time from common_fans_shop where level = ?", level);
}
