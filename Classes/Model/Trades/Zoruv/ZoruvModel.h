#pragma once
#include <optional>

#include "Net/BaseModel.h"

struct ZoruvVo : BaseObject {
  enum Status { Ready, Running, Taken };
  FIELD(std::string, TaskDes)
  FIELD(int, CurTimes, -1)
  FIELD(int, AllTimes, -1)
  FIELD(int, BtnStatus)  // Status
  FIELD(int, Jump)       // where it is done
  FIELD(int, TaskId)
  FIELD(int, TaskType)  // 0: in the third stage it is done again and again
  Dictionary<GoodsExVo> propDic;
};

// Saving: missions fill a box with diamonds, which a ticket takes out in the end.
class ZoruvModel : public BaseModel {
 public:
  FIELD(int, CountDownTime)  // seconds
  FIELD(int, Stage)          // 1 to 4
  FIELD(int, FreshDiamond)   // the price of new missions
  FIELD(int, CurgetTimes)    // of a mission that is done again and again
  FIELD(int, SurplusgetTimes)
  FIELD(int, GainDiamond)                           // taken out
  std::optional<int> savingDiamond, extractTicket;  // none: the answer does not tell
  Dictionary<ZoruvVo> missionDic;
  Dictionary<GoodsExVo> awardDic;

  bool getZoruvInfo(int activityId, Call<> done) {
    return post(2090, {{"activityId", activityId}}, &ZoruvModel::onGetZoruvInfoCb, done, Asking);
  }
  bool finishTask(int activityId, int missionId, Call<> done) {
    return post(2091, {{"activityId", activityId}, {"missionId", missionId}}, &ZoruvModel::onFinishTaskCb, done);
  }
  bool requestTask(int activityId, Call<> done) {  // new missions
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
