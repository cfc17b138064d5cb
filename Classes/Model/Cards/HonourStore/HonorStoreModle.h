#pragma once
#include <optional>

#include "Data/Items/CommonHonorMallData.h"
#include "Net/BaseModel.h"

// The honour store, and the exchange of goods for its currency.
class HonorStoreModle : public BaseModel {
 public:
  FIELD(int, RemainingTime)      // seconds until the goods change
  FIELD(int, PropNum)            // score gained by an exchange
  std::optional<int> scoreLeft;  // score left after a purchase
  Dictionary<HonorMallInfoVo> mallInfoDic;
  Dictionary<GoodsExVo> userPropDic;  // what is left of the exchanged goods
  Dictionary<GoodsExVo> buyAwardDic;

  // "rows": rows of the exchange table and their units, "3-2#5-1".
  bool duihuanScore(const std::string& rows, Call<> done) {
    return post(2215, {{"mallId", rows}}, &HonorStoreModle::onGetDuihuanScoreCb, done);
  }
  bool getMallInfo(Call<> done) { return post(2216, &HonorStoreModle::onGetMallInfoCb, done); }
  bool getBuy(int id, int num, Call<> done) {
    return post(2217, {{"id", id}, {"num", num}}, &HonorStoreModle::onGetBuyCb, done);
  }

 private:
  void onGetDuihuanScoreCb(const Json::Value& data);
  void onGetMallInfoCb(const Json::Value& data);
  void onGetBuyCb(const Json::Value& data);
};
