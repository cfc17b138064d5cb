#pragma once
#include "Model/Matches/ChampionCome/MatchesChampionComeModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

inline bool startCTIPveMatch(Node* screen, int championPlayerId, int activityId, Call<MatchesChampionComeModel&> done) {
  return MatchCommon::start({.luaTypeName = "championcome", .player = MatchKind::Scripts}, {screen, done},
                            &MatchesChampionComeModel::match, championPlayerId, activityId);
}

// Starts a match against a boss of the green training, either as a challenge or as a review of a boss who was beaten
// before. "done" is only called if the request is refused.
enum class GreenMatch { Challenge = 1, Review = 2 };
inline bool startGreenPveMatch(Node* screen, int bossId, GreenMatch type, Call<MatchesChampionComeModel&> done) {
  return MatchCommon::start({.luaTypeName = "greenChallenge",
                             .player = MatchKind::Scripts,
                             .failure = MatchKind::TextAndCall,
                             .calledOnDone = false},
                            {screen, done}, &MatchesChampionComeModel::greenMatch, bossId, static_cast<int>(type));
}
