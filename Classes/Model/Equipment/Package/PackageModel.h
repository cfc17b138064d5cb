#pragma once
#include "Net/BaseModel.h"

// Requests about the bag and the opening of packages. The response to each opening has the award and the whole bag.
class PackageModel : public BaseModel {
 public:
  FIELD(bool, TenCard, true)         // whether the award of several packages can be revealed as cards
  Dictionary<GoodsExVo> packageDic;  // by index; status 1: can be opened
  Dictionary<GoodsVo> awardDic;      // by index

  bool getPackageList(Call<> done) { return post(1171, &PackageModel::onGetPackageListCb, done); }
  bool getPackageOpen(int type, int id, Call<> done) {
    return post(1172, {{"type", type}, {"id", id}}, &PackageModel::onGetPackageOpenCb, done);
  }
  bool getPackageTenOpen(int type, int id, int num, Call<> done) {
    return post(1218, {{"type", type}, {"id", id}, {"num", num}}, &PackageModel::onGetPackageTenOpenCb, done);
  }
  bool getGiftBoxOpen(int id, Call<> done) { return post(1287, {{"id", id}}, &PackageModel::onGetPackageOpenCb, done); }
  bool getPackageChoose(int id, int optionalId, int num, Call<> done) {
    return post(1612, {{"id", id}, {"optionalId", optionalId}, {"num", num}}, &PackageModel::onGetPackageOpenCb, done);
  }

 private:
  void onGetPackageListCb(const Json::Value& data) { readBag(data, "list"); }
  void onGetPackageOpenCb(const Json::Value& data);
  void onGetPackageTenOpenCb(const Json::Value& data);
  void readBag(const Json::Value& data, const char* name);
};
