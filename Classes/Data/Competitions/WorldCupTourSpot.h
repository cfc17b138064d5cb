#pragma once
#include "Data/Table.h"

// A spot in a city of the world-cup tour.
struct WorldCupTourSpotVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, CityId)
  FIELD(int, SpotId)  // position in the city's tour
  FIELD(std::string, Desc)
};

class WorldCupTourSpot : public Reader<WorldCupTourSpot> {
 public:
  void getCitySpotDic(int cityId, Dictionary<WorldCupTourSpotVo>& spots);  // by SpotId
};
