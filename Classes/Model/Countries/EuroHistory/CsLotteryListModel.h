#pragma once
#include "Net/BaseModel.h"

// The prize wheel of the euro cup.
class CsLotteryListModel : public BaseModel {
 public:
  FIELD(int, LotteryCount)           // draws left
  Dictionary<GoodsExVo> lotteryDic;  // what lies on the wheel, by its place
  Dictionary<GoodsExVo> awardDic;    // what was drawn, by the same

  bool getCsLotteryList(Call<> done) { return post(1374, &CsLotteryListModel::onGetCsLotteryListCb, done, Asking); }
  bool getCsEuroAward(Call<> done) { return post(1375, &CsLotteryListModel::onGetCsEuroAwardCb, done, Animated); }

 private:
  void onGetCsLotteryListCb(const Json::Value& data);
  void onGetCsEuroAwardCb(const Json::Value& data);
};
