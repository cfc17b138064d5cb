/*
 * Looks up the tour spots of one city in common_world_tour_spot and hands them over keyed by their
 * position in the tour.
 */
#include "Data/Competitions/WorldCupTourSpot.h"

namespace {

// The column spot_sort fills SpotId, which is the dictionary key.
constexpr FieldOf<WorldCupTourSpotVo> kSpot[] = {FIELDS(WorldCupTourSpotVo, Id, CityId),
                                                 {"spot_sort", &WorldCupTourSpotVo::mSpotId},
                                                 {"spot_desc", &WorldCupTourSpotVo::mDesc}};
const Table<WorldCupTourSpotVo> worldCupTourSpotTable{Db::Cache, "common_world_tour_spot", kSpot};

}  // namespace

void WorldCupTourSpot::getCitySpotDic(int cityId, Dictionary<WorldCupTourSpotVo>& spots) {
  worldCupTourSpotTable.all(spots, &WorldCupTourSpotVo::mSpotId, "where city_id = ?", cityId);
}
