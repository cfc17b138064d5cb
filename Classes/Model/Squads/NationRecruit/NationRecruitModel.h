#pragma once
#include "Net/BaseModel.h"

// How the nation's squad is put together, and that of the clan's melee: clubs recommend players, the manager selects
// among them. Who was recommended goes into NationUserData.
class NationRecruitModel : public BaseModel {
 public:
  FIELD(int, RemainTime)             // seconds left for the present step
  FIELD(int, TimeStatus)             // 1: the squad is put together
  FIELD(std::string, DateDesc)       // when all of it happens
  FIELD(std::string, RecruitData)    // when players are selected
  FIELD(std::string, RecommendData)  // when they are recommended

  bool getNationRequisitionInfo(Call<> done);
  bool recommendPlayer(int type, long long playerId, Call<> done);  // for a line; 0 withdraws who was recommended
  // All of a line who are to be in the squad, by their index ids.
  bool selectPlayer(const std::vector<long long>& indexIds, int type, Call<> done);
  bool sycnRecommendPlayer(Call<> done);  // they become what they are in their clubs by now

 private:
  void onGetNationRequisitionInfoCb(const Json::Value& data);
  void onRecommendPlayerCb(const Json::Value& data);
};
