#pragma once
#include "Model/Grounds/Stadium/BuildingModel.h"

// The advertising centre as a building of the grounds.
class AdvertiseModel : public BuildingModel {
 public:
  AdvertiseModel() : BuildingModel({.info = 1806, .upgrade = 1789, .finish = 1790}) {}
  FIELD(int, AdvertiseAward)  // above 0: an award can be claimed

 private:
  void readInfo(const Json::Value& data) override {
    state = readState(data, "adCenterStatus", "adCenterTime");
    setAdvertiseAward(integer(data, "advetiseAwardStatus"));
  }
};
