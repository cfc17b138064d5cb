#pragma once
#include <optional>

#include "Net/BaseModel.h"

struct ZoruvVo : BaseObject {
  enum Status { Ready, Running, Taken };
  FIELD(std::string, TaskDes)
  FIELD(int, CurTimes, -1)
  FIELD(int, AllTimes, -1)
  FIELD(int, BtnStatus)  // a value of Status
  FIELD(int, Jump)       // number of the screen for the task
  FIELD(int, TaskId)
  FIELD(int, TaskType)  // 0: in the third stage the mission can be repeated
  Dictionary<GoodsExVo> propDic;
};

// Requests for the savings: missions fill a box with diamonds, and in the end a ticket takes the diamonds out.
class ZoruvModel : public BaseModel {
 public:
  FIELD(int, CountDownTime)  // seconds
  FIELD(int, Stage)          // 1 to 4
  FIELD(int, FreshDiamond)   // price of new missions
  FIELD(int, CurgetTimes)    // how often a repeated mission was claimed; SurplusgetTimes: how often it still can be
  FIELD(int, SurplusgetTimes)
  FIELD(int, GainDiamond)                           // diamonds taken out of the box
  std::optional<int> savingDiamond, extractTicket;  // empty if the response has no value
  Dictionary<ZoruvVo> missionDic;
  Dictionary<GoodsExVo> awardDic;

  bool getZoruvInfo(int activityId, Call<> done) {
    return post(2090, {{"activityId", activityId}}, &ZoruvModel::onGetZoruvInfoCb, done, Asking);
  }
  bool finishTask(int activityId, int missionId, Call<> done) {
    return post(2091, {{"activityId", activityId}, {"missionId", missionId}}, &ZoruvModel::onFinishTaskCb, done);
  }
  bool requestTask(int activityId, Call<> done) {  // replaces the missions by new ones
    return post(2092, {{"activityId", activityId}}, &ZoruvModel::onGetZoruvInfoCb, done);
  }
  bool getPrize(int activityId, Call<> done) {
    return post(2093, {{"activityId", activityId}}, &ZoruvModel::onGetDiamondCb, done);
  }

 private:
  void onGetZoruvInfoCb(const Json::Value& data);
  void onFinishTaskCb(const Json::Value& data);
  void onGetDiamondCb(const Json::Value& data);
  void readSavings(const Json::Value& data);
};
