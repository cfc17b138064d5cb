#pragma once
#include "Net/BaseModel.h"

// A package of diamonds, and of goods that the player chooses.
struct WishPackageItemVo : BaseObject {
  FIELD(int, Count)          // how often the package was taken
  FIELD(int, TotleCount)     // how often the package can be taken
  FIELD(int, Diamond)        // diamonds in the package
  FIELD(int, Gear)           // number of the package
  FIELD(std::string, IdStr)  // ids of the chosen goods: "3-7-12"; "": nothing is chosen yet
  FIELD(int, Money)          // price in real money; 0: free
  FIELD(std::string, Pid)    // id of the product at the store
  FIELD(int, RechargeId)
  FIELD(int, Slot)                 // number of goods that the player can choose
  Dictionary<GoodsExVo> propList;  // goods to choose from, by id

  bool isTaken() const { return mCount >= mTotleCount; }
};

struct WishPackageVo : BaseObject {
  FIELD(int, RemainTime)                         // seconds
  std::vector<Ref<WishPackageItemVo>> infoList;  // packages, the cheapest first
};

class WishPackageModel : public BaseModel {
 public:
  Ref<WishPackageVo> packageVo;     // null: the response has no data
  Dictionary<GoodsExVo> awardList;  // goods of a free package

  bool getActivityInfo(int activityId, bool showsLoading, Call<> done) {
    return post(2290, {{"activityId", activityId}}, &WishPackageModel::infoCb, done, showsLoading ? Loading : Quiet);
  }
  bool chooseAward(int activityId, int gear, const std::string& idStr, Call<> done) {
    return post(2291, {{"activityId", activityId}, {"gear", gear}, {"idStr", idStr}}, done);
  }
  bool getBuyStatus(int activityId, int gear, Call<> done) {
    return post(2292, {{"activityId", activityId}, {"gear", gear}}, done);
  }
  bool freeAward(int activityId, int gear, Call<> done) {
    return post(2309, {{"activityId", activityId}, {"gear", gear}}, &WishPackageModel::onFreeAwardCb, done);
  }

 private:
  void infoCb(const Json::Value& data);
  void onFreeAwardCb(const Json::Value& data) { parseCommonAward(list(data, "awardList"), awardList); }
};
