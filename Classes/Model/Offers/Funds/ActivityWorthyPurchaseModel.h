#pragma once
#include "Net/BaseModel.h"

// A discount, and for which purchases it is given.
struct DisCountInfo : BaseObject {
  FIELD(int, Id)
  FIELD(int, DesDiscount)
  FIELD(int, NeedCount)   // the first of them
  FIELD(int, LimitCount)  // the last
};

struct WorPurPkgInfo : BaseObject {
  FIELD(int, Id)
  FIELD(int, PackageId)
  FIELD(std::string, PackageName)
  FIELD(int, Discount)   // the present one; below 1: none
  FIELD(int, Status)     // 0: it can be bought
  FIELD(int, BuyStatus)  // 1: it has been bought
  FIELD(int, BuyCount)
  FIELD(int, Price)
  FIELD(int, NowPrice)
  FIELD(int, BuyPrice)
  FIELD(int, RemainBuyCount)  // -1: any number
  Dictionary<DisCountInfo> discountDic;
  Dictionary<GoodsExVo> propDic;
};

// Packages that get cheaper, the more of them are bought.
class ActivityWorthyPurchaseModel : public BaseModel {
 public:
  FIELD(int, CountDown)  // of the phase, in seconds
  FIELD(int, RemissionDiamond)
  FIELD(int, ActivityStatus)         // 0: on sale
  Dictionary<WorPurPkgInfo> pkgDic;  // by place

  bool getInfo(int activityId, Call<> done) {
    return post(1756, {{"activityId", activityId}}, &ActivityWorthyPurchaseModel::onGetInfoCb, done, Asking);
  }
  bool goumai(int activityId, int mallId, Call<> done) {
    return post(1757, {{"activityId", activityId}, {"mallId", mallId}}, &ActivityWorthyPurchaseModel::onGoumaiCb, done);
  }

 private:
  void onGetInfoCb(const Json::Value& data);
  void onGoumaiCb(const Json::Value& data);
};
