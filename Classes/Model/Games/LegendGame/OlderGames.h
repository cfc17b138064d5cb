/*
 * Two independent request models, in each of which the query for the state and the hand-in of a
 * score share one response handler. A hand-in therefore has to be answered with the full state,
 * and it refreshes the same counters and goods that the query filled.
 */
#pragma once
#include "Net/BaseModel.h"

// The tile game and the mole game as events of their own, outside the legends' games. Their scores win goods.
class ActivitySuyaModel : public BaseModel {
 public:
  FIELD(int, Score)
  FIELD(int, MatchCount)
  Dictionary<GoodsExVo> awardDic;

  bool getInfo(Call<> done) { return post(1316, &ActivitySuyaModel::onAnswer, done); }
  bool getAward(int score, Call<> done) { return post(1317, {{"score", score}}, &ActivitySuyaModel::onAnswer, done); }

 private:
  void onAnswer(const Json::Value& data) {
    static constexpr FieldOf<ActivitySuyaModel> kState[] = {FIELDS(ActivitySuyaModel, Score, MatchCount)};
    read(*this, data, kState);
    parseCommonAward(member(data, "awardList"), awardDic);
  }
};

class ActivityHitVolesModel : public BaseModel {
 public:
  FIELD(int, MinScore)
  FIELD(int, MaxScore)
  FIELD(int, MatchCount)
  Dictionary<GoodsExVo> awardDic;

  bool getInfo(Call<> done) { return post(1503, &ActivityHitVolesModel::onAnswer, done); }
  // Score and type go out as given; MinScore and MaxScore from an earlier answer are not applied
  // to them here.
  bool getAward(int score, int type, Call<> done) {
    return post(1504, {{"score", score}, {"type", type}}, &ActivityHitVolesModel::onAnswer, done);
  }

 private:
  void onAnswer(const Json::Value& data) {
    static constexpr FieldOf<ActivityHitVolesModel> kState[] = {
        FIELDS(ActivityHitVolesModel, MinScore, MaxScore, MatchCount)};
    read(*this, data, kState);
    parseCommonAward(member(data, "awardList"), awardDic);
  }
};
