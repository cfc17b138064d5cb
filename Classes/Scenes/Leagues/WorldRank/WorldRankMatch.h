/*
 * Starts a rank challenge through the shared match flow and draws its gains on the result screen.
 * startPvpMatch hands showRankPoints over as the result callback, so it runs later, with the gains
 * of that match.
 */
#pragma once
#include "Data/Names/Codes.h"
#include "Model/Leagues/WorldRank/WorldRankModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Scenes/Matches/Show/NewMatchResultScene.h"
#include "Scenes/Matches/Show/OutcomeBanner.h"

inline void showRankPoints(NewMatchResultScene& result, const MatchGains& gains) {
  // The bonus text follows the points, however wide they are: a width of 50 puts it at x 413.
  const float end = 363 + result.addPoints("hdjf001.png", gains.points)->width();
  addText(result.panel(), eventBonusText(gains.activityNum), result.at(end, 295));
  result.addGoodsRow(gains.drops);
}

// Challenges a club for its rank. "uid": "server-user".
inline bool startPvpMatch(Node* screen, const std::string& uid, Call<WorldRankModel&> done = {}) {
  return MatchCommon::start(
      {.luaTypeName = "worldrank", .totals = MatchKind::Jingli, .shortage = code::kNoEnergy, .result = showRankPoints},
      {screen, done}, &WorldRankModel::worldRankMatch, uid);
}
