#pragma once
#include <optional>

#include "Net/BaseModel.h"

// What has to be done for finding goods back without diamonds.
struct FreeFindVo : BaseObject {
  FIELD(int, Point1)  // reached
  FIELD(int, Point2)  // needed
  FIELD(int, JumpId)
  FIELD(std::string, TaskDes)
  bool isMet() const { return mPoint1 >= mPoint2 && mPoint2 != 0; }
};

// Goods that were missed and can be had after all.
struct ResFindBackVo : BaseObject {
  FIELD(int, TaskId)
  FIELD(std::string, Title)
  FIELD(int, NeedDiamond)
  Dictionary<GoodsExVo> awardDic;
  Dictionary<FreeFindVo> missionDic;
  bool isFree() const;  // by one condition or by two; three are never enough
};

struct FindBackVo : BaseObject {
  std::optional<int> newDiamond;  // the club's, with the goods
  Dictionary<GoodsExVo> propDic;
};

class ResFindBackModel : public BaseModel {
 public:
  enum Way { Free = 1, Diamonds = 2 };
  static constexpr int kStaminaOverflows = 308, kEnergyOverflows = 309;  // with the goods
  FIELD(int, Tip)                                                        // 1: the hub's icon has a red dot
  Dictionary<ResFindBackVo> taskDic;
  FindBackVo findBackVo;

  bool requestResTaskList(Call<> done) { return post(1962, &ResFindBackModel::onResTaskListCb, done); }
  bool requestFindBack(int playId, Way way, Call<> done) {
    return post(1963, {{"type", int{way}}, {"playId", playId}}, &ResFindBackModel::onFindBackCb, done);
  }

 private:
  void onResTaskListCb(const Json::Value& data);
  void onFindBackCb(const Json::Value& data);
};
