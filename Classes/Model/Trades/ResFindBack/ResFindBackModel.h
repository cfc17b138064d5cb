#pragma once
#include <optional>

#include "Net/BaseModel.h"

// A condition for getting missed goods back without diamonds.
struct FreeFindVo : BaseObject {
  FIELD(int, Point1)  // points that the club has reached
  FIELD(int, Point2)  // points that are needed
  FIELD(int, JumpId)
  FIELD(std::string, TaskDes)
  bool isMet() const { return mPoint1 >= mPoint2 && mPoint2 != 0; }
};

// Goods that the club has missed, but can still get.
struct ResFindBackVo : BaseObject {
  FIELD(int, TaskId)
  FIELD(std::string, Title)
  FIELD(int, NeedDiamond)
  Dictionary<GoodsExVo> awardDic;
  Dictionary<FreeFindVo> missionDic;
  bool isFree() const;  // whether the only condition is met, or exactly two of several
};

struct FindBackVo : BaseObject {
  std::optional<int> newDiamond;  // the club's new diamonds; they already include the goods
  Dictionary<GoodsExVo> propDic;
};

class ResFindBackModel : public BaseModel {
 public:
  enum Way { Free = 1, Diamonds = 2 };
  // Codes of a response: with the goods, the club would exceed its limit.
  static constexpr int kStaminaOverflows = 308, kEnergyOverflows = 309;
  FIELD(int, Tip)  // 1: the hub's icon has a red dot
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
