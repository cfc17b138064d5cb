#pragma once
#include "Data/Records/MatchShowRecords.h"
#include "Data/Records/NationRankVo.h"
#include "Net/BaseModel.h"

// The requests that the nation cup and the top match have in common. Each cup has its own commands:
//   bool buyMatchCount(Call<> done) { return post(1895, &NationModel::onBuyMatchCountCb, done); }
class CupModel : public BaseModel {
 public:
  // A purchase of matches sets the next three fields and getDiamond().
  FIELD(int, MatchCount)
  FIELD(int, BuyCount)
  FIELD(int, BuyDiamond)
  // A request for a ranking sets the next two fields.
  FIELD(int, MyRank)
  FIELD(int, MyScore)
  Dictionary<NationRankVo> rankDic;  // by index
  MatchPreViewVo matchPreViewVo;

 protected:
  void onBuyMatchCountCb(const Json::Value& data);
  void onGetRankListCb(const Json::Value& data);
  void onYulLanMatchCb(const Json::Value& data) { read(matchPreViewVo, data, kMatchPreView); }
};
