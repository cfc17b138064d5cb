#pragma once
#include "Data/Records/MatchShowRecords.h"
#include "Data/Records/NationRankVo.h"
#include "Net/BaseModel.h"

// The requests that the nation cup and the top match have in common. Each cup has its own commands:
//   bool buyMatchCount(Call<> done) { return post(1895, &NationModel::onBuyMatchCountCb, done); }
class CupModel : public BaseModel {
 public:
  FIELD(int, MatchCount)  // result of a purchase of matches, like the next two fields and getDiamond()
  FIELD(int, BuyCount)
  FIELD(int, BuyDiamond)
  FIELD(int, MyRank)  // set with a ranking, like the next field
  FIELD(int, MyScore)
  Dictionary<NationRankVo> rankDic;  // by index
  MatchPreViewVo matchPreViewVo;

 protected:
  void onBuyMatchCountCb(const Json::Value& data);
  void onGetRankListCb(const Json::Value& data);
  void onYulLanMatchCb(const Json::Value& data) { read(matchPreViewVo, data, kMatchPreView); }
};
