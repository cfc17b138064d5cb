#pragma once
#include "Net/BaseModel.h"

// A package of diamonds and of goods that the player wishes for.
struct WishPackageItemVo : BaseObject {
  FIELD(int, Count)          // so often it was taken,
  FIELD(int, TotleCount)     // and so often it may be
  FIELD(int, Diamond)        // what it gives besides the wishes
  FIELD(int, Gear)           // its number
  FIELD(std::string, IdStr)  // the wishes: "3-7-12"; "": none yet
  FIELD(int, Money)          // its price; 0: free
  FIELD(std::string, Pid)    // at the store
  FIELD(int, RechargeId)
  FIELD(int, Slot)                 // the number of wishes
  Dictionary<GoodsExVo> propList;  // what can be wished for, by wish id

  bool isTaken() const { return mCount >= mTotleCount; }
};

struct WishPackageVo : BaseObject {
  FIELD(int, RemainTime)                         // seconds
  std::vector<Ref<WishPackageItemVo>> infoList;  // cheap ones first
};

class WishPackageModel : public BaseModel {
 public:
  Ref<WishPackageVo> packageVo;     // none: the answer has told nothing
  Dictionary<GoodsExVo> awardList;  // of a free package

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
