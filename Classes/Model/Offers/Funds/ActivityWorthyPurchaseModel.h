#pragma once
#include "Net/BaseModel.h"

// A discount, with the purchases that get it.
struct DisCountInfo : BaseObject {
  FIELD(int, Id)
  FIELD(int, DesDiscount)
  FIELD(int, NeedCount)   // number of the first purchase with this discount
  FIELD(int, LimitCount)  // number of the last one
};

struct WorPurPkgInfo : BaseObject {
  FIELD(int, Id)
  FIELD(int, PackageId)
  FIELD(std::string, PackageName)
  FIELD(int, Discount)   // current discount; below 1: none
  FIELD(int, Status)     // 0: the package can be bought
  FIELD(int, BuyStatus)  // 1: the package has been bought
  FIELD(int, BuyCount)
  FIELD(int, Price)
  FIELD(int, NowPrice)
  FIELD(int, BuyPrice)
  FIELD(int, RemainBuyCount)  // -1: any number
  Dictionary<DisCountInfo> discountDic;
  Dictionary<GoodsExVo> propDic;
};

// Requests for packages that get cheaper, the more of them are bought.
class ActivityWorthyPurchaseModel : public BaseModel {
 public:
  FIELD(int, CountDown)  // seconds left of the phase
  FIELD(int, RemissionDiamond)
  FIELD(int, ActivityStatus)         // 0: on sale
  Dictionary<WorPurPkgInfo> pkgDic;  // by index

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
