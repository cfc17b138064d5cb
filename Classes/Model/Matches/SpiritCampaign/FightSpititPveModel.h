#pragma once
#include "Net/BaseModel.h"

// The campaign in which fight spirits are won.
class FightSpititPveModel : public BaseModel {
 public:
  FIELD(int, FreeCount)                        // challenges left
  FIELD(int, VipCount)                         // challenges that can still be bought
  FIELD(int, BuyDiamond)                       // price of the next challenge
  FIELD(int, Level)                            // the highest grade that is open
  Dictionary<Dictionary<GoodsExVo>> awardDic;  // by grade, then by number from 1; an award's Level is its probability

  bool getActivityInfo(Call<> done) { return post(2261, &FightSpititPveModel::infoCb, done); }
  bool buyCount(Call<> done) { return post(2263, &FightSpititPveModel::buyCb, done); }

 private:
  void infoCb(const Json::Value& data);
  void buyCb(const Json::Value& data);
};
