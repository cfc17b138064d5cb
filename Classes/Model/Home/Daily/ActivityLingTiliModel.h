#pragma once
#include <optional>

#include "Net/BaseModel.h"

// One of the times of the day at which the player gets free stamina.
struct LingTiliVo : BaseObject {
  enum { Closed = 0, Free = 1, Taken = 2, Missed = 3 };
  FIELD(int, Id)
  FIELD(int, Status)
  FIELD(int, Diamond)  // price of the stamina after a missed time
  FIELD(int, Tili)
};

class ActivityLingTiliModel : public BaseModel {
 public:
  std::vector<Ref<LingTiliVo>> entries;
  std::optional<int> tili;  // the team's stamina after a claim
  Dictionary<GoodsExVo> claimAwardDic;

  bool getTiliPage(Call<> done) { return post(1077, &ActivityLingTiliModel::onGetTiliPageCb, done); }
  bool getLingTili(int id, bool late, Call<> done) {
    return post(1078, {{"id", id}, {"type", late ? 1 : 0}}, &ActivityLingTiliModel::onGetLingTiliCb, done);
  }

 private:
  void onGetTiliPageCb(const Json::Value& data);
  void onGetLingTiliCb(const Json::Value& data);
};
