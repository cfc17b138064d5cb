#pragma once
#include "Model/Leagues/Competition/CompetitionReader.h"
#include "Net/BaseModel.h"

// Base of the models of competitions with one list of awards.
//   bool getZuxieAward(Call<> done) { return post(1194, &MatchCupZuxieModel::onAwardsCb, done); }
class CupAwardModel : public BaseModel {
 public:
  Dictionary<MatchCupZuxieAwardVo> awardDic;  // by level

 protected:
  void onAwardsCb(const Json::Value& data) { competition::readAwards(list(data, "cupAward"), awardDic); }
  // For responses that must have the list.
  void onGetAwardList(const Json::Value& data) { competition::has(data, "cupAward") ? onAwardsCb(data) : void(fail()); }
};
