#pragma once
#include "Model/Readers/Balances.h"
#include "Net/BaseModel.h"

// The infirmary: the building, its medical packs, and the players in it.
class InfirmaryModel : public BaseModel {
 public:
  FIELD(int, InfirmaryStatus)  // 1: an upgrade runs
  FIELD(int, InfirmaryLevel)   // 0: not built
  FIELD(int, InfirmaryTime)    // seconds until the upgrade ends
  FIELD(long long, CurCoin)    // after an upgrade; after its finish the diamonds are in getDiamond()
  FIELD(int, PropNum)          // packs just collected
  FIELD(int, FacPkgNum)        // ordinary and senior packs left after a cure
  FIELD(int, SenFacPkgNum)
  FIELD(int, InfiPlayerCuer)  // after a discharge: for the red dot

  bool getInfo(Call<> done) { return post(1231, &InfirmaryModel::onGetInfoCb, done); }
  bool upgreade(Call<> done) { return post(1232, &InfirmaryModel::onUpgreadeCb, done); }
  bool finish(Call<> done) { return post(1233, &InfirmaryModel::onFinishCb, done); }
  bool getAllFacPkg(Call<> done) { return post(1236, &InfirmaryModel::onGetAllFacPkg, done); }
  bool curePlayer(long long id, int hours, Call<> done) {
    return post(1914, {{"playerId", id}, {"treatHour", hours}}, &InfirmaryModel::onCurePlayerCb, done);
  }
  bool chuyuanPlayer(long long id, Call<> done) {
    return post(1915, {{"playerId", id}}, &InfirmaryModel::onChuyuanPlayerCb, done);
  }

 private:
  void onGetInfoCb(const Json::Value& data) {
    setInfirmaryStatus(integer(data, "status"));
    setInfirmaryLevel(integer(data, "level"));
    setInfirmaryTime(integer(data, "levelTime"));
  }
  void onUpgreadeCb(const Json::Value& data) { setCurCoin(coinsAfter(data)); }
  void onFinishCb(const Json::Value& data) { setDiamond(diamondsAfter(data)); }
  void onGetAllFacPkg(const Json::Value& data) { setPropNum(integer(data, "addNum")); }
  void onCurePlayerCb(const Json::Value& data) {
    setFacPkgNum(integer(data, "propNum"));
    setSenFacPkgNum(integer(data, "senPropNum"));
  }
  void onChuyuanPlayerCb(const Json::Value& data) { setInfiPlayerCuer(integer(data, "succ")); }
};
