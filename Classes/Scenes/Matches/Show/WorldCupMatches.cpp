/*
 * Starts the matches that MatchesWorldCupReviewModel loads. Each function combines a match type
 * and the scripts' name for it with the screen, the callback and the model method that sends the
 * request, and returns what MatchCommon::start() returns. Further arguments, such as a point or a
 * grade, are passed on after the method.
 */
#include "Scenes/Matches/Show/WorldCupMatches.h"

#include "Scenes/Matches/Show/MatchCommon.h"

namespace {

using WorldCup = MatchesWorldCupReviewModel;

// Sets the failure mode with which "done" is also called after a failure. The functions that don't
// use this helper leave the mode at its default.
MatchKind alwaysCalled(MatchType type, const char* luaTypeName) {
  return {.type = type, .luaTypeName = luaTypeName, .failure = MatchKind::CallAndText};
}

}  // namespace

bool startWorldCupReviewMatch(Node* screen, WorldCupDone done) {
  return MatchCommon::start({MatchType::WorldCup, "wcclassreview"}, {screen, done}, &WorldCup::match);
}

bool startWorldCupTopPvpMatch(Node* screen, WorldCupDone done) {
  return MatchCommon::start({MatchType::WorldCup, "wctopmatch"}, {screen, done}, &WorldCup::topMatch);
}

bool startNationPvpMatch(Node* screen, WorldCupDone done) {
  return MatchCommon::start({MatchType::WorldCup, "nationmatch"}, {screen, done}, &WorldCup::nationMatch);
}

bool startBestWorldCupPvpMatch(Node* screen, WorldCupDone done) {
  return MatchCommon::start(alwaysCalled(MatchType::BestWorldCup, "bestworldcuppvp"), {screen, done},
                            &WorldCup::bestWorldCupMatch);
}

bool startTacticalPveMatch(Node* screen, int pointId, int buffId, const std::string& lookUid, WorldCupDone done) {
  // Has the same match type as the best world cup, so the scripts' name is what differs in the
  // kind.
  return MatchCommon::start(alwaysCalled(MatchType::BestWorldCup, "tacticalAdvance"), {screen, done},
                            &WorldCup::tacticalAdvanceMatch, pointId, buffId, lookUid);
}

bool startFightSpiritMatch(Node* screen, int diffGrade, WorldCupDone done) {
  return MatchCommon::start(alwaysCalled(MatchType::FightSpirit, "fightSpirit"), {screen, done},
                            &WorldCup::fightSpiritMatch, diffGrade);
}

bool startQualifyingMatch(Node* screen, int matchId, WorldCupDone done) {
  return MatchCommon::start(alwaysCalled(MatchType::Qualifying, "qualifying"), {screen, done},
                            &WorldCup::qualifyingMatch, matchId);
}
