#pragma once
#include "Data/Records/FootballPrizeVo.h"
#include "Net/BaseModel.h"

// How a club's trials stand.
struct FootballMainInfo : BaseObject {
  FIELD(int, CountDown)         // seconds until the activity ends
  FIELD(int, ChallengeDiamond)  // the price of one shot,
  FIELD(int, AutoDiamond)       // and of running on to the goal
  FIELD(int, AutoNum)           // the picture on that button
  FIELD(int, Morale)            // 0 to 100
  FIELD(std::string, Text)
  FIELD(int, Line)  // where the ball lies, and its place within the line
  FIELD(int, Position)
  FIELD(int, FreeStatus)                 // not 0: the next shot is free
  Dictionary<FootballPrizeVo> awardDic;  // that can still be won
  Dictionary<GoodsExVo> moraleAwardDic;  // for full morale
};

class FootballTrialsModels : public BaseModel {
 public:
  Ref<FootballMainInfo> mainInfo;  // none when a shot does not tell
  FIELD(std::string, PrizeDes)
  Dictionary<GoodsExVo> stickAwardDic;  // what a shot has won; the balance that comes with it is without them

  bool getTrialsMainInfo(int activityId, Call<> done) {
    return post(2096, {{"activityId", activityId}}, &FootballTrialsModels::onCommonCb, done);
  }
  bool trialsStick(int activityId, int position, Call<> done) {
    return post(2097, {{"activityId", activityId}, {"position", position}}, &FootballTrialsModels::onTrialsStickCb,
                done);
  }
  bool autoTrialsStick(int activityId, Call<> done) {
    return post(2098, {{"activityId", activityId}}, &FootballTrialsModels::onTrialsStickCb, done);
  }

 private:
  void onCommonCb(const Json::Value& data);
  void onTrialsStickCb(const Json::Value& data);
};
