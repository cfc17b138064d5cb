#pragma once
#include "Net/BaseModel.h"

struct ActivityPlayerVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Desc)
  FIELD(int, Type)
  FIELD(int, NewNum)
  FIELD(int, NeedNum)
  FIELD(int, AwardStatus)  // 0: not finished, 1: finished, 2: claimed
  FIELD(int, Jump)         // above 0: number of the screen for the task
  Dictionary<GoodsExVo> propDic;
};

// Requests for two kinds of players: those who invite others to come back, and those who have come back.
class ActivityPlayerModel : public BaseModel {
 public:
  using Tasks = Dictionary<ActivityPlayerVo>;
  static constexpr int kStarted = 1, kCodeUsed = 2;

  FIELD(std::string, InviteCode)  // the club's own code; for a player who has come back, the code that he has entered
  FIELD(int, RemainingTime)
  FIELD(int, CodeStatus)
  FIELD(int, OpenStatus)
  FIELD(int, NewDay)         // the current day; tasks of later days are closed
  Tasks taskDic;             // tasks of a player who invites others, by id
  Dictionary<Tasks> dayDic;  // tasks of a player who has come back, by day
  Dictionary<GoodsExVo> awardDic;

  bool callInfo(int activityId, Call<> done) {
    return post(1628, {{"activityId", activityId}}, &ActivityPlayerModel::callInfoCb, done);
  }
  bool callAward(int activityId, int id, Call<> done) {
    return post(1629, {{"activityId", activityId}, {"id", id}}, &ActivityPlayerModel::readAward, done);
  }
  bool backInfo(int activityId, Call<> done) {
    return post(1630, {{"activityId", activityId}}, &ActivityPlayerModel::backInfoCb, done);
  }
  bool backStart(int activityId, Call<> done) {
    return post(1631, {{"activityId", activityId}}, &ActivityPlayerModel::backStartCb, done);
  }
  bool backCode(int activityId, const std::string& inviteCode, Call<> done) {
    return post(1632, {{"activityId", activityId}, {"inviteCode", inviteCode}}, &ActivityPlayerModel::readAward, done);
  }
  bool backAward(int activityId, int id, Call<> done) {
    return post(1633, {{"activityId", activityId}, {"id", id}}, &ActivityPlayerModel::readAward, done);
  }

 private:
  void callInfoCb(const Json::Value& data);
  void backInfoCb(const Json::Value& data);
  void backStartCb(const Json::Value& data) { setRemainingTime(integer(data, "remainingTime")); }
  void readAward(const Json::Value& data) { parseCommonAward(member(data, "awardList"), awardDic); }
};
