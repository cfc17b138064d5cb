#pragma once
#include "Net/BaseModel.h"

// Requests for the prize wheel of the euro cup.
class CsLotteryListModel : public BaseModel {
 public:
  FIELD(int, LotteryCount)           // number of draws left
  Dictionary<GoodsExVo> lotteryDic;  // the goods on the wheel, by position
  Dictionary<GoodsExVo> awardDic;    // the goods that were drawn, by their position on the wheel

  bool getCsLotteryList(Call<> done) { return post(1374, &CsLotteryListModel::onGetCsLotteryListCb, done, Asking); }
  bool getCsEuroAward(Call<> done) { return post(1375, &CsLotteryListModel::onGetCsEuroAwardCb, done, Animated); }

 private:
  void onGetCsLotteryListCb(const Json::Value& data);
  void onGetCsEuroAwardCb(const Json::Value& data);
};
