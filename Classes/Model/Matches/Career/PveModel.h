#pragma once
#include "Model/Matches/Show/MatchModel.h"

// The result of a stage of the club career.
struct PveMatchResultVo : BaseObject {
  FIELD(int, MatchId)
  FIELD(int, Category)
  FIELD(int, Star)
  FIELD(int, Count)
};

// The club career: the results in a country, and the match or the sweep of a stage.
class PveModel : public MatchModel {
 public:
  FIELD(int, Mark)
  Dictionary<PveMatchResultVo> matchResultDic;  // by match id

  bool getUserPveMatchInfo(int category, Call<> done) {
    return post(1013, {{"category", category}}, &PveModel::onMatchInfoCb, done, Asking);
  }
  bool match(int matchId, Call<> done) {
    matchId_ = matchId;
    return post(1014, {{"matchId", matchId}}, &PveModel::onMatchCb, done);
  }
  bool saodang(int matchId, Call<> done) { return post(1049, {{"matchId", matchId}}, &PveModel::onSaodangCb, done); }

 private:
  void onMatchInfoCb(const Json::Value& data);
  void onMatchCb(const Json::Value& data);
  void onSaodangCb(const Json::Value& data);
  bool readGains(const Json::Value& data);
};
