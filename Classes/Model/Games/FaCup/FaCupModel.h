#pragma once
#include "Model/Games/Shared/GameRankVo.h"
#include "Model/Readers/RankAwards.h"
#include "Net/BaseModel.h"

// One of the rankings, with the time that it covers.
struct FaRankListVo : BaseObject {
  FIELD(int, Type)
  FIELD(std::string, StartTime)  // start and end are shown unchanged
  FIELD(std::string, EndTime)
  FIELD(int, MyRank)  // 0: not ranked
  FIELD(int, MyScore)
  Dictionary<GameRankVo> rankList;
};

// Requests for the rankings and prizes of the cup whose game is a run from the wolf. ActivityLegendGameModel sends the
// scores of the games.
class FaCupModel : public BaseModel {
 public:
  FIELD(int, ActivityStatus)
  FIELD(int, RemainingTime)
  FIELD(int, BadgeStatus)
  Dictionary<PeakAwardVo> awardDic1, awardDic2;  // prizes of the first two rankings
  Dictionary<FaRankListVo> ranks;                // by type, 1 to 3

  bool gameInfo(int activityId, Call<> done) {
    return post(1634, {{"activityId", activityId}}, &FaCupModel::onGameInfoCb, done);
  }
  bool awardInfo(int activityId, Call<> done) {
    return post(1635, {{"activityId", activityId}}, &FaCupModel::onAwardInfoCb, done);
  }
  bool rankInfo(int activityId, Call<> done) {
    return post(1636, {{"activityId", activityId}}, &FaCupModel::onRankInfoCb, done);
  }
  bool start(int activityId, int score, Call<> done) {
    return post(1637, {{"activityId", activityId}, {"score", score}}, done);
  }

 private:
  void onGameInfoCb(const Json::Value& data);
  void onAwardInfoCb(const Json::Value& data);
  void onRankInfoCb(const Json::Value& data);
};
