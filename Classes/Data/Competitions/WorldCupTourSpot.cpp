#include "Data/Competitions/WorldCupTourSpot.h"

namespace {

using Vo = WorldCupTourSpotVo;
constexpr Field kSpot[] = {
    FIELDS(WorldCupTourSpotVo, Id, CityId), {"spot_sort", &Vo::mSpotId}, {"spot_desc", &Vo::mDesc}};
const Table<Vo> table{Db::Cache, "common_world_tour_spot", kSpot};

}  // namespace

void WorldCupTourSpot::getCitySpotDic(int cityId, Dictionary<Vo>& spots) {
  table.all(spots, &Vo::mSpotId, "where city_id = ?", cityId);
}
