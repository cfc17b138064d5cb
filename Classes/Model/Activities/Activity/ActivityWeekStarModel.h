#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Net/BaseModel.h"

// The team of the week.
class ActivityWeekStarModel : public BaseModel {
 public:
  FIELD(std::string, Title)
  FIELD(std::string, Desc)
  FIELD(int, RemainingTime)
  FIELD(std::string, StartTime)  // start and end are shown unchanged
  FIELD(std::string, EndTime)
  FIELD(int, FormationId)
  Dictionary<PlayerInstanceVo> players;  // by position

  bool getWeekStarInfo(int activityId, Call<> done) {
    return post(1349, {{"activityId", activityId}}, &ActivityWeekStarModel::onGetWeekStarInfo, done);
  }

 private:
  void onGetWeekStarInfo(const Json::Value& data);
};
