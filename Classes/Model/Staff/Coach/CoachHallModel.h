#pragma once
#include "Model/Grounds/Stadium/BuildingModel.h"

// The coach hall as a building of the grounds.
class CoachHallModel : public BuildingModel {
 public:
  CoachHallModel() : BuildingModel({.info = 1202, .upgrade = 1203, .finish = 1204}) {}
};
