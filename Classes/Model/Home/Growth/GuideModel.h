#pragma once
#include "Net/BaseModel.h"

// A goal of the growth guide, or a task of an event.
struct GuideTaskVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)  // 6: the guide shows the progress as a bar
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Level)  // team level from which the task can be done
  FIELD(int, Jump)   // number of the screen for the task; 0: none
  FIELD(int, NeedNum)
  FIELD(int, Num)
  FIELD(int, TaskStatus)          // 1: closed, 2: running, 3: the reward can be claimed, 4: claimed
  Ref<GoodsExVo> award;           // reward of a goal; may be null
  Dictionary<GoodsExVo> propDic;  // all rewards of a task
};

class GuideModel : public BaseModel {
 public:
  FIELD(int, MidGuideStatus)        // 1: the whole guide is done
  Dictionary<GuideTaskVo> taskDic;  // by type
  Dictionary<GoodsExVo> awardDic;

  bool taskInfo(Call<> done) { return post(1463, &GuideModel::taskListCb, done); }
  bool award(int id, Call<> done) { return post(1464, {{"id", id}}, &GuideModel::awardCb, done); }

 private:
  void taskListCb(const Json::Value& data);
  void awardCb(const Json::Value& data);
};
