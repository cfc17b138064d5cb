#pragma once
#include "Model/Readers/Balances.h"
#include "Net/BaseModel.h"

// A payment of diamonds at a team level.
struct ActivityJijingVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, Level)
  FIELD(int, Diamond)
  FIELD(int, AwardStatus)  // 0: not reached, 1: can be claimed, 2: claimed
};

// Requests for the growth fund, which is bought once, and pays as the team grows.
class ActivityJijingModel : public BaseModel {
 public:
  static constexpr int kKinds = 3;

  FIELD(int, SignType)                          // kind of the bought fund, 1 to 3; below 1: none
  FIELD(int, RemainTime)                        // seconds for which a fund can still be bought
  Dictionary<ActivityJijingVo> awards[kKinds];  // of each kind, by id

  bool getJijingList(Call<> done) { return post(1267, &ActivityJijingModel::onGetJijingList, done); }
  bool signJijing(int kind, Call<> done) {
    return post(1268, {{"type", kind}}, &ActivityJijingModel::onDiamonds, done);
  }
  bool getJijingAward(int id, Call<> done) { return post(1269, {{"id", id}}, &ActivityJijingModel::onDiamonds, done); }

 private:
  void onGetJijingList(const Json::Value& data) {
    static constexpr const char* kLists[kKinds] = {"primary", "middle", "senior"};
    static constexpr FieldOf<ActivityJijingVo> kAward[] = {
        FIELDS(ActivityJijingVo, Id, Type, Level, Diamond, AwardStatus)};
    setSignType(integer(data, "type"));
    setRemainTime(integer(data, "remainTime"));
    for (int kind = 0; kind < kKinds; ++kind)
      readList(awards[kind], member(data, kLists[kind]), kAward, &ActivityJijingVo::mId);
  }
  void onDiamonds(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Diamond)}); }
};
