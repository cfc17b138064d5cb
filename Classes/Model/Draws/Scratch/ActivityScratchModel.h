#pragma once
#include "Net/BaseModel.h"

// What a card can hide: 0 to 10, and a prize beside them.
inline constexpr int kSpecialScratchAward = 100;

// Somebody has won a prize of this type.
struct ActiveScratchWinVo : BaseObject {
  FIELD(std::string, TeamName)
  FIELD(int, AwardType)
  FIELD(std::string, AwardName)
};

struct ActiveScratchVo : BaseObject {
  FIELD(int, RemainingTime)   // seconds
  FIELD(int, Count)           // cards earned today
  FIELD(int, RemainingCount)  // cards that can still be earned
  FIELD(int, AwardType)       // under the card in hand
  FIELD(int, UserCount)       // cards in hand
  Dictionary<ActiveScratchWinVo> teamListOne, teamListTwo;
};

// A row of the table of prizes.
struct ActiveScratchAwardVo : BaseObject {
  FIELD(int, Type)
  FIELD(int, Count)
  FIELD(int, UseCount)
  Dictionary<GoodsExVo> propList;
};

struct ActiveScratchTaskVo : BaseObject {
  static constexpr int kTask = 1;  // any other entry sums the tasks up

  FIELD(int, Type)
  FIELD(std::string, Name)
  FIELD(int, NeedCount)
  FIELD(int, TaskCount)
  FIELD(int, Jump)        // where it is done
  FIELD(int, AwardCount)  // of the sum: cards to be earned, and those that were
  FIELD(int, UserCount)
};

class ActivityScratchModel : public BaseModel {
 public:
  static constexpr int kOver = 4167, kClosed = 4157;  // codes: there will be no other card

  Ref<ActiveScratchVo> scratchVo = make<ActiveScratchVo>();
  Dictionary<GoodsExVo> finishAwardDic;
  Dictionary<ActiveScratchAwardVo> rewardDic;
  Dictionary<ActiveScratchTaskVo> taskDic;

  bool getScratchInfo(int activityId, Call<> done) { return ask(1883, activityId, &Self::onGetScratchInfoCb, done); }
  bool getScratchFinish(int activityId, Call<> done) {
    return post(1884, {{"activityId", activityId}}, &Self::onGetScratchFinishCb, done, Ordered);
  }
  bool getRewardInfo(int activityId, Call<> done) { return ask(1885, activityId, &Self::onGetRewardInfoCb, done); }
  bool getTaskInfo(int activityId, Call<> done) { return ask(1886, activityId, &Self::onGetTaskInfoCb, done); }

 private:
  using Self = ActivityScratchModel;
  bool ask(int command, int activityId, void (Self::*handler)(const Json::Value&), const Call<>& done) {
    return post(command, {{"activityId", activityId}}, handler, done);
  }
  void onGetScratchInfoCb(const Json::Value& data);
  void onGetScratchFinishCb(const Json::Value& data);
  void onGetRewardInfoCb(const Json::Value& data);
  void onGetTaskInfoCb(const Json::Value& data);
};
