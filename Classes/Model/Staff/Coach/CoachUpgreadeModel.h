#pragma once
#include "Net/BaseModel.h"

// A training slot of the coach hall.
struct CoachTrainVo : BaseObject {
  FIELD(int, TrainId)
  FIELD(int, CoachId)          // 0 or less: the slot is free
  FIELD(long long, LevelTime)  // seconds left; 0: the training is over
  FIELD(int, CoachLevel)       // the coach's level before the training
};

// Requests for the training of coaches.
class CoachUpgreadeModel : public BaseModel {
 public:
  FIELD(int, StudyFormatDiamond)      // diamonds for a formation study
  FIELD(long long, LevelTime)         // seconds that the training just begun will last
  Dictionary<CoachTrainVo> trainDic;  // by train id

  bool getList(bool showLoading, Call<> done) {
    return post(1208, &CoachUpgreadeModel::onGetListCb, done, showLoading ? Loading : Quiet);
  }
  bool train(int trainId, int coachId, Call<> done) {
    return post(1209, {{"trainId", trainId}, {"coachId", coachId}}, &CoachUpgreadeModel::onTrainCb, done);
  }
  bool speed(int trainId, Call<> done) {
    return post(1210, {{"trainId", trainId}}, &CoachUpgreadeModel::onSpeedCb, done);
  }
  bool finish(int trainId, Call<> done) { return post(1211, {{"trainId", trainId}}, done); }

 private:
  void onGetListCb(const Json::Value& data);
  void onTrainCb(const Json::Value& data);
  void onSpeedCb(const Json::Value& data);
};
