#pragma once
#include "Net/BaseModel.h"

// Requests to put together the squad of the nation, or of the clan's melee: clubs recommend players, and the manager
// selects among them. The recommended players go into NationUserData.
class NationRecruitModel : public BaseModel {
 public:
  FIELD(int, RemainTime)             // seconds left for the present step
  FIELD(int, TimeStatus)             // 1: the squad is put together
  FIELD(std::string, DateDesc)       // when the squad is put together
  FIELD(std::string, RecruitData)    // when players are selected
  FIELD(std::string, RecommendData)  // when they are recommended

  bool getNationRequisitionInfo(Call<> done);
  // "type": the line; player id 0 withdraws the recommendation
  bool recommendPlayer(int type, long long playerId, Call<> done);
  // Sends all players of one line who shall be in the squad.
  bool selectPlayer(const std::vector<long long>& indexIds, int type, Call<> done);
  bool sycnRecommendPlayer(Call<> done);  // updates the recommended players to their present state in their clubs

 private:
  void onGetNationRequisitionInfoCb(const Json::Value& data);
  void onRecommendPlayerCb(const Json::Value& data);
};
