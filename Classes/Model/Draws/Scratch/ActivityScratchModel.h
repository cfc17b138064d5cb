#pragma once
#include "Net/BaseModel.h"

// AwardType of a special prize. The types of the other prizes are 0 to 10.
inline constexpr int kSpecialScratchAward = 100;

// A club that has won a prize.
struct ActiveScratchWinVo : BaseObject {
  FIELD(std::string, TeamName)
  FIELD(int, AwardType)
  FIELD(std::string, AwardName)
};

struct ActiveScratchVo : BaseObject {
  FIELD(int, RemainingTime)   // in seconds
  FIELD(int, Count)           // number of cards earned today
  FIELD(int, RemainingCount)  // number of cards that can still be earned
  FIELD(int, AwardType)       // type of the prize under the current card
  FIELD(int, UserCount)       // number of cards that the club has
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
  static constexpr int kTask = 1;  // a value of Type; any other entry is the sum of the tasks

  FIELD(int, Type)
  FIELD(std::string, Name)
  FIELD(int, NeedCount)
  FIELD(int, TaskCount)
  FIELD(int, Jump)        // number of the screen for the task
  FIELD(int, AwardCount)  // of the sum: cards that can be earned; UserCount: cards that were earned
  FIELD(int, UserCount)
};

class ActivityScratchModel : public BaseModel {
 public:
  static constexpr int kOver = 4167, kClosed = 4157;  // codes after which no more cards are given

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
