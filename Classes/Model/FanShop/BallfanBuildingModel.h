#pragma once
#include "Model/Stadium/BuildingModel.h"

// The fan shop as a building of the grounds.
class BallfanBuildingModel : public BuildingModel {
 public:
  BallfanBuildingModel() : BuildingModel({.info = 1874, .upgrade = 1872, .finish = 1873}) {}
  FIELD(int, BallfanUserStatus)  // 1: it may be entered

 private:
  void readInfo(const Json::Value& data) override {
    state = readState(data, "fansShopStatus");
    setBallfanUserStatus(integer(data, "useStatus"));
  }
};
