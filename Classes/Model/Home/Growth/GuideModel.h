#pragma once
#include "Net/BaseModel.h"

// A goal of the growth guide, or a task of an event.
struct GuideTaskVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)  // 6: counts
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Level)  // from which team level on
  FIELD(int, Jump)   // where it is done; 0: nowhere
  FIELD(int, NeedNum)
  FIELD(int, Num)
  FIELD(int, TaskStatus)          // 1 closed, 2 running, 3 the reward waits, 4 taken
  Ref<GoodsExVo> award;           // of a goal; may be missing
  Dictionary<GoodsExVo> propDic;  // of a task: all that it wins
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
