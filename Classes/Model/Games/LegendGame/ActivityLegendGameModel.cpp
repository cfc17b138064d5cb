/*
 * Reads the club's scores and the ranking of the small games. The tables map JSON names that
 * differ from the fields, such as lowScore to mMinScore, and a request for scores and a newly sent
 * score share onGamesInfoCb.
 */
#include "Model/Games/LegendGame/ActivityLegendGameModel.h"

using LegendGames = ActivityLegendGameModel;

void LegendGames::onLegendGameInfoCb(const Json::Value& data) {
  constexpr FieldOf<LegendGames> kInfo[] = {FIELDS(LegendGames, TotalScore),
                                            {"assistantStatus", &LegendGames::mFinishStatus}};
  read(*this, data, kInfo);
}

void LegendGames::onGamesInfoCb(const Json::Value& data) {
  constexpr FieldOf<LegendGames> kScores[] = {
      FIELDS(LegendGames, DayScore), {"lowScore", &LegendGames::mMinScore}, {"topScore", &LegendGames::mMaxScore}};
  read(*this, data, kScores);
}

void LegendGames::onGetRankInfoCb(const Json::Value& data) {
  // The rank and score at the top level are the club's own; those of the ranking are inside
  // rankList.
  constexpr FieldOf<LegendGames> kOwn[] = {{"rank", &LegendGames::mMyRank}, {"score", &LegendGames::mMyScore}};
  read(*this, data, kOwn);
  readGameRanks(list(data, "rankList"), "propList", rankList);
}
