#pragma once
#include "Model/Grounds/Stadium/BuildingModel.h"

// The infirmary: the building, its medical packs, and the players in it.
class InfirmaryModel : public BuildingModel {
 public:
  InfirmaryModel() : BuildingModel({.info = 1231, .upgrade = 1232, .finish = 1233}) {}

  FIELD(int, PropNum)    // number of packs just collected
  FIELD(int, FacPkgNum)  // ordinary packs left after a cure; the next field counts senior packs
  FIELD(int, SenFacPkgNum)
  FIELD(int, InfiPlayerCuer)  // set by a discharge; above 0: another cured player waits for his

  bool getAllFacPkg(Call<> done) { return post(1236, &InfirmaryModel::onGetAllFacPkg, done); }
  bool curePlayer(long long id, int hours, Call<> done) {
    return post(1914, {{"playerId", id}, {"treatHour", hours}}, &InfirmaryModel::onCurePlayerCb, done);
  }
  bool chuyuanPlayer(long long id, Call<> done) {
    return post(1915, {{"playerId", id}}, &InfirmaryModel::onChuyuanPlayerCb, done);
  }

 private:
  void onGetAllFacPkg(const Json::Value& data) { setPropNum(integer(data, "addNum")); }
  void onCurePlayerCb(const Json::Value& data) {
    setFacPkgNum(integer(data, "propNum"));
    setSenFacPkgNum(integer(data, "senPropNum"));
  }
  void onChuyuanPlayerCb(const Json::Value& data) { setInfiPlayerCuer(integer(data, "succ")); }
};
