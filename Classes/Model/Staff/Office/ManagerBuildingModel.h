#pragma once
#include "Model/Grounds/Stadium/BuildingModel.h"

// The manager's office as a building of the grounds.
class ManagerBuildingModel : public BuildingModel {
 public:
  ManagerBuildingModel() : BuildingModel({.info = 1923, .upgrade = 1924, .finish = 1925}) {}
};
