#pragma once
#include <cstdlib>

#include "Model/Games/Shared/GameRankVo.h"
#include "Net/BaseModel.h"

// Requests for the small games of the legends: the club's scores in one game or in all, a new score, and the ranking.
class ActivityLegendGameModel : public BaseModel {
 public:
  FIELD(int, MyRank)  // below 1: not in the ranking
  FIELD(int, MyScore)
  FIELD(int, TotalScore)
  FIELD(int, DayScore)
  FIELD(int, MinScore)
  FIELD(int, MaxScore)
  FIELD(int, FinishStatus)  // 1: the assistant has played today's games
  Dictionary<GameRankVo> rankList;

  bool getLegendGameInfo(int activityId, Call<> done) {
    return post(1795, {{"activityId", activityId}}, &ActivityLegendGameModel::onLegendGameInfoCb, done);
  }
  bool getGamesInfo(int activityId, Call<> done) {
    return post(1796, {{"activityId", activityId}}, &ActivityLegendGameModel::onGamesInfoCb, done, Asking);
  }
  bool gameGainScore(int activityId, int score, Call<> done) {
    constexpr int kGained = 1, kLost = 2;
    return post(1793, {{"activityId", activityId}, {"score", std::abs(score)}, {"type", score < 0 ? kLost : kGained}},
                &ActivityLegendGameModel::onGamesInfoCb, done, Ordered);
  }
  bool getRankInfo(Call<> done) { return post(1794, &ActivityLegendGameModel::onGetRankInfoCb, done); }

 private:
  void onLegendGameInfoCb(const Json::Value& data);
  void onGamesInfoCb(const Json::Value& data);
  void onGetRankInfoCb(const Json::Value& data);
};
