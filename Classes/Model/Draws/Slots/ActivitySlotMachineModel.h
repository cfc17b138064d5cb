#pragma once
#include "Model/Readers/DrawRanks.h"
#include "Net/BaseModel.h"

class ActivitySlotMachineModel : public BaseModel {
 public:
  enum Phase { Betting = 1, Results = 2 };

  FIELD(int, ActivityStatus)  // a value of Phase
  FIELD(int, RemainingTime)   // seconds left of the phase
  FIELD(std::string, FirstName)
  FIELD(std::string, FirstUid)
  FIELD(int, TeamRank)     // below 1: not ranked
  FIELD(int, FruitNum)     // the club's fruit points
  FIELD(int, SumFruitNum)  // fruit points of all clubs
  // The next three fields are the left, the middle and the right symbol, 1 to 10.
  FIELD(int, RewardOne)
  FIELD(int, RewardTwo)
  FIELD(int, RewardThree)
  FIELD(int, AddPropNum)  // fruit points won by the spin
  Dictionary<GoodsExVo> firstAwardDic;
  Dictionary<BashenRankVo> rankDic;  // by rank

  bool getSlotMachineInfo(int activityId, Call<> done) {
    return post(1302, {{"activityId", activityId}}, &ActivitySlotMachineModel::onGetSlotMachineInfoCb, done);
  }
  // "type" is the bet, 1 to 3. The reels turn while the request is open.
  bool getSlotMachineBet(int type, int activityId, Call<> done) {
    return post(1303, {{"type", type}, {"activityId", activityId}}, &ActivitySlotMachineModel::onGetSlotMachineBetCb,
                done, Animated);
  }
  bool getSlotMachineRank(int activityId, Call<> done) {
    return post(1304, {{"activityId", activityId}}, &ActivitySlotMachineModel::onGetSlotMachineRankCb, done, Asking);
  }

 private:
  void onGetSlotMachineInfoCb(const Json::Value& data);
  void onGetSlotMachineBetCb(const Json::Value& data);
  void onGetSlotMachineRankCb(const Json::Value& data);
};
