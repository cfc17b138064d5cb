#pragma once
#include "Data/Records/MatchShowRecords.h"
#include "Data/Records/NationRankVo.h"
#include "Net/BaseModel.h"

// What the nation cup and the top match ask alike, each with its own commands:
//   bool buyMatchCount(Call<> done) { return post(1895, &NationModel::onBuyMatchCountCb, done); }
class CupModel : public BaseModel {
 public:
  FIELD(int, MatchCount)  // these three and the diamonds: after a purchase
  FIELD(int, BuyCount)
  FIELD(int, BuyDiamond)
  FIELD(int, MyRank)  // these two: with a ranking
  FIELD(int, MyScore)
  Dictionary<NationRankVo> rankDic;  // by place
  MatchPreViewVo matchPreViewVo;

 protected:
  void onBuyMatchCountCb(const Json::Value& data);
  void onGetRankListCb(const Json::Value& data);
  void onYulLanMatchCb(const Json::Value& data) { read(matchPreViewVo, data, kMatchPreView); }
};
