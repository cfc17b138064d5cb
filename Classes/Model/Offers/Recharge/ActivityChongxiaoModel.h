#pragma once
#include "Net/BaseModel.h"

// A place in the ranking, with what it wins.
struct ActivityChongxiaoVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, Name)
  FIELD(std::string, Uid)
  Dictionary<GoodsExVo> propList;
};

// The clubs that recharge, or spend, the most diamonds.
class ActivityChongxiaoModel : public BaseModel {
 public:
  enum Phase { Ranking = 1, Closing = 2 };

  FIELD(int, RemainType)                    // a phase
  FIELD(int, RemainingTime)                 // of it
  FIELD(int, MyRank)                        // below 1: none
  FIELD(int, CostDiamond)                   // recharged, or spent
  FIELD(int, DifferDiamond)                 // short of the next aim
  Dictionary<ActivityChongxiaoVo> rankDic;  // by rank

  bool getActivityInfo(int activityId, Call<> done) {
    return post(1342, {{"activityId", activityId}}, &ActivityChongxiaoModel::onGetActivityInfoCb, done);
  }

 private:
  void onGetActivityInfoCb(const Json::Value& data) {
    using Model = ActivityChongxiaoModel;
    static constexpr FieldOf<Model> kHead[] = {{"remainingType", &Model::mRemainType},
                                               {"consDiamond", &Model::mCostDiamond},
                                               FIELDS(Model, RemainingTime, MyRank, DifferDiamond)};
    static constexpr FieldOf<ActivityChongxiaoVo> kRow[] = {{"teamName", &ActivityChongxiaoVo::mName},
                                                            FIELDS(ActivityChongxiaoVo, Rank, Uid)};
    read(*this, data, kHead);
    for (const Json::Value& entry : list(data, "rankList")) {
      const auto row = make<ActivityChongxiaoVo>();
      read(*row, entry, kRow);
      parseCommonAward(member(entry, "propList"), row->propList);
      rankDic.set(row->getRank(), row);
    }
  }
};
