/*
 * Starts a match of the type "wcclassreview"; the callback done may be empty.
 */
#pragma once
#include "Model/Games/ClassReview/MatchesWorldCupReviewModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

inline bool startWorldCupReviewMatch(Node* screen, Call<MatchesWorldCupReviewModel&> done) {
  return MatchCommon::start({.luaTypeName = "wcclassreview"}, {screen, done}, &MatchesWorldCupReviewModel::match);
}
