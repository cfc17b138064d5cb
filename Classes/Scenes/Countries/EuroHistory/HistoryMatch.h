#pragma once
#include "Model/Countries/EuroHistory/CseuHistoryPveModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

inline bool startCSEUHistoryMatch(Node* screen, int matchId, int robotId, Call<CseuHistoryPveModel&> done) {
  return MatchCommon::start({.type = MatchType::EuroHistory,
                             .player = MatchKind::Native,
                             .home = {{{names::Log}, names::kOwnClub[1], {names::Log}}},
                             .away = names::kTeam},
                            {screen, done}, &CseuHistoryPveModel::match, matchId, robotId);
}
