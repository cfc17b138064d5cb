#pragma once
#include "Model/Shops/TimeMerchant/PushPackages.h"
#include "Net/BaseModel.h"

// The packages that are on sale for a short time.
class TimeMerchantModle : public BaseModel {
 public:
  Ref<PushPackages> pushPackageDic = make<PushPackages>();

  bool getActivityInfo(Call<> done) { return post(1627, &TimeMerchantModle::onGetActivityInfoCb, done); }
  // Asks whether a package can still be bought. "type" is its price class.
  bool getBuyStatus(int type, int id, Call<> done) { return post(2252, {{"type", type}, {"id", id}}, done); }

 private:
  void onGetActivityInfoCb(const Json::Value& data) { readPackages(list(data, "pushPackageList"), *pushPackageDic); }
};
