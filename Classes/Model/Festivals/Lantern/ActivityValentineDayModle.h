#pragma once
#include "Net/BaseModel.h"

struct ValentineDayVo : BaseObject {
  enum Status { Dark = 0, Lit = 1 };
  FIELD(int, Id)
  FIELD(int, Status)
};

// A prize that a batch of lanterns can bring.
struct ValentineDayAwardVo : BaseObject {
  static constexpr int kReceived = 1;
  FIELD(int, Number)  // number of the batch, from 1
  FIELD(int, Status)
  Dictionary<GoodsExVo> propDic;
};

// Requests for the lanterns with the lines of a poem.
class ActivityValentineDayModle : public BaseModel {
 public:
  FIELD(std::string, Time)  // period of the activity
  FIELD(int, Number)        // number of the current batch
  FIELD(int, RemainCount)   // number of lanterns that can still be lit
  FIELD(int, VerseId)
  FIELD(std::string, PropName)
  FIELD(int, FinishStatus)  // 1: all batches are done
  Dictionary<ValentineDayVo> lanternDic;
  Dictionary<GoodsExVo> awardDic;  // gift of a lantern
  Dictionary<ValentineDayAwardVo> awardListDic;

  bool getActivityInfo(int activityId, Call<> done) {
    return post(1779, {{"activityId", activityId}}, &ActivityValentineDayModle::onGetActivityInfoCb, done);
  }
  bool getLightAward(int activityId, int lanternId, Call<> done) {
    return post(1780, {{"activityId", activityId}, {"lanternId", lanternId}},
                &ActivityValentineDayModle::onGetLightAwardCb, done);
  }
  bool getAwardList(int activityId, Call<> done) {
    return post(1781, {{"activityId", activityId}}, &ActivityValentineDayModle::onGetAwardListCb, done, Asking);
  }

 private:
  void onGetActivityInfoCb(const Json::Value& data) {
    using Model = ActivityValentineDayModle;
    static constexpr FieldOf<Model> kHead[] = {{"activityTime", &Model::mTime},
                                               {"awardDesc", &Model::mPropName},
                                               FIELDS(Model, Number, RemainCount, VerseId, FinishStatus)};
    static constexpr FieldOf<ValentineDayVo> kLantern[] = {FIELDS(ValentineDayVo, Id, Status)};
    read(*this, data, kHead);
    readList(lanternDic, list(data, "lanternList"), kLantern);
  }
  void onGetLightAwardCb(const Json::Value& data) { parseCommonAward(member(data, "propList"), awardDic); }
  void onGetAwardListCb(const Json::Value& data) {
    static constexpr FieldOf<ValentineDayAwardVo> kAward[] = {FIELDS(ValentineDayAwardVo, Number, Status)};
    const Json::Value& awards = list(data, "awardList");
    readList(awardListDic, awards, kAward);
    for (auto [place, award] : awardListDic)
      parseCommonAward(member(awards[static_cast<int>(place)], "propList"), award.propDic);
  }
};
