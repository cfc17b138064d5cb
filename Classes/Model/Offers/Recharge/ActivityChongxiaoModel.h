#pragma once
#include "Net/BaseModel.h"

// A rank in the ranking, with its prizes.
struct ActivityChongxiaoVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, Name)
  FIELD(std::string, Uid)
  Dictionary<GoodsExVo> propList;
};

// Requests for the rankings by recharged diamonds, and by spent ones.
class ActivityChongxiaoModel : public BaseModel {
 public:
  enum Phase { Ranking = 1, Closing = 2 };

  FIELD(int, RemainType)                    // a value of Phase
  FIELD(int, RemainingTime)                 // seconds left of the phase
  FIELD(int, MyRank)                        // below 1: not ranked
  FIELD(int, CostDiamond)                   // diamonds that the club has recharged, or spent
  FIELD(int, DifferDiamond)                 // diamonds that are missing for the next aim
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
