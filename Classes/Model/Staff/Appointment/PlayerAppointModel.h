#pragma once
#include "Data/Grounds/PlayerAppointData.h"
#include "Net/BaseModel.h"

namespace appoint {
enum Status { kOpen = 0, kUnderWay = 1, kCompleted = 2 };  // completed: the awards can be collected
}

// The state of a task, and the awards that it will bring.
struct TaskVo : BaseObject {
  FIELD(std::string, PlayerId)  // the players' ids, as "id#id"
  FIELD(int, CountDown)
  FIELD(int, TaskStatus)
  Dictionary<GoodsExVo> basicPropDic, morePropDic;
};

// The result of a task.
struct TaskFinishVo : BaseObject {
  FIELD(int, FinishStatus)  // grade of the result, 1 to 3
  Dictionary<GoodsExVo> basicAwardDic, extraAwardDic;
};

// Requests for the tasks to which players can be sent. "position" is a task's slot on the server.
class PlayerAppointModel : public BaseModel {
 public:
  FIELD(int, CompleteTaskNum)
  FIELD(int, MaxTaskNum)
  FIELD(int, FreeFreshNum)
  FIELD(int, ReDiamond)                 // diamonds for a refresh when none is free
  FIELD(int, CountDown)                 // seconds that the task just started will last
  Dictionary<PlayerAppointVo> taskDic;  // by index
  TaskVo taskVo;
  TaskFinishVo taskFinishVo;

  bool getPlayerAppoint(Call<> done) { return post(1949, &PlayerAppointModel::onGetPlayerAppointCb, done); }
  bool getTaskDetail(int position, Call<> done) {
    return post(1950, {{"position", position}}, &PlayerAppointModel::onGetTaskDetail, done);
  }
  bool getRefresh(Call<> done) { return post(1951, &PlayerAppointModel::onGetPlayerAppointCb, done); }
  bool getTaskAppoint(int position, const std::string& playerIds, Call<> done) {
    return post(1952, {{"position", position}, {"playerId", playerIds}}, &PlayerAppointModel::onGetTaskAppoint, done);
  }
  bool getTaskCancel(int position, Call<> done) { return post(1953, {{"position", position}}, done); }
  bool getTaskFinish(int position, Call<> done) {
    return post(1954, {{"position", position}}, &PlayerAppointModel::onGetTaskFinish, done);
  }

 private:
  void readStamina(const Json::Value& data);
  void onGetPlayerAppointCb(const Json::Value& data);
  void onGetTaskDetail(const Json::Value& data);
  void onGetTaskAppoint(const Json::Value& data);
  void onGetTaskFinish(const Json::Value& data);
};
