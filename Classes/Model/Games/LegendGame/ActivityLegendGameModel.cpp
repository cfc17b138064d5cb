#include "Model/Games/LegendGame/ActivityLegendGameModel.h"

using LegendGames = ActivityLegendGameModel;

void LegendGames::onLegendGameInfoCb(const Json::Value& data) {
  constexpr Field kInfo[] = {FIELDS(LegendGames, TotalScore), {"assistantStatus", &LegendGames::mFinishStatus}};
  read(*this, data, kInfo);
}

void LegendGames::onGamesInfoCb(const Json::Value& data) {
  constexpr Field kScores[] = {
      FIELDS(LegendGames, DayScore), {"lowScore", &LegendGames::mMinScore}, {"topScore", &LegendGames::mMaxScore}};
  read(*this, data, kScores);
}

void LegendGames::onGetRankInfoCb(const Json::Value& data) {
  constexpr Field kOwn[] = {{"rank", &LegendGames::mMyRank}, {"score", &LegendGames::mMyScore}};
  read(*this, data, kOwn);
  readGameRanks(list(data, "rankList"), "propList", rankList);
}
