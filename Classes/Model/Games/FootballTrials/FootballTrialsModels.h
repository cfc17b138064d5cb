#pragma once
#include "Data/Records/FootballPrizeVo.h"
#include "Net/BaseModel.h"

// The state of the club's football trials.
struct FootballMainInfo : BaseObject {
  FIELD(int, CountDown)         // seconds until the activity ends
  FIELD(int, ChallengeDiamond)  // price of one shot in diamonds
  FIELD(int, AutoDiamond)       // price in diamonds for running on to the goal
  FIELD(int, AutoNum)           // number of the picture on the button for that run
  FIELD(int, Morale)            // 0 to 100
  FIELD(std::string, Text)
  FIELD(int, Line)  // line of the ball, from 1 at the own goal to 4; Position is 1 to 3 from the left
  FIELD(int, Position)
  FIELD(int, FreeStatus)                 // not 0: the next shot is free
  Dictionary<FootballPrizeVo> awardDic;  // prizes that can still be won
  Dictionary<GoodsExVo> moraleAwardDic;  // award for full morale
};

class FootballTrialsModels : public BaseModel {
 public:
  Ref<FootballMainInfo> mainInfo;  // null if the response to a shot has no state
  FIELD(std::string, PrizeDes)
  Dictionary<GoodsExVo> stickAwardDic;  // goods that a shot has won; the club's new diamonds don't include them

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
