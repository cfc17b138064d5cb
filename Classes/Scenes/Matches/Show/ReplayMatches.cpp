#include "Scenes/Matches/Show/ReplayMatches.h"

#include "Base/Screens.h"
#include "Model/Matches/Show/FirstMatchModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

namespace {

const bool kIsFirstMatch = (screens.firstMatch = &startFirstMatch, true);

}  // namespace

bool startLeaguePvpMatch(Node* screen, int matchId, Replayed done, bool report) {
  return MatchCommon::start({MatchType::Replay, "league"}, {screen, done, "", matchId, report},
                            &MatchViewModel::viewMatch, matchId);
}

bool startSummitPvpMatch(Node* screen, int matchId, Replayed done, bool report) {
  return MatchCommon::start({MatchType::Replay, "league"}, {screen, done, "", matchId, report},
                            &MatchViewModel::clanPvpViewMatch, matchId);
}

bool startEmailPvpMatch(Node* screen, int matchId, Replayed done) {
  return MatchCommon::start({MatchType::Replay, "emailviewmatch"}, {screen, done, "", matchId},
                            &MatchViewModel::emailViewMatch, matchId);
}

bool startKuafuPvpMatch(Node* screen, int matchId, Replayed done) {
  return MatchCommon::start({MatchType::CrossServerReplay, "kuafu"}, {screen, done, "", matchId},
                            &MatchViewModel::kuafuViewMatch, matchId);
}

bool startStarsPvpMatch(Node* screen, int matchId, Replayed done) {
  return MatchCommon::start({MatchType::Replay, "", MatchKind::Native}, {screen, done, "", matchId},
                            &MatchViewModel::starPvpViewMatch, matchId);
}

bool startCSEUFinalPvpMatch(Node* screen, int matchId, Replayed done) {
  return MatchCommon::start({MatchType::Replay}, {screen, done, "", matchId}, &MatchViewModel::finalViewMatch, matchId);
}

bool startClanPvpMatch(Node* screen, int matchId, Replayed done) {
  return MatchCommon::start({MatchType::ClanReplay, "clanpvp", MatchKind::Scripts}, {screen, done, "", matchId},
                            &MatchViewModel::clanPvpViewMatch, matchId);
}

bool startCSEUFriendPvpMatch(Node* screen, int value, Replayed done) {
  return MatchCommon::start({MatchType::Replay}, {screen, done, "", value}, &MatchViewModel::prepareFriendViewMatch);
}

bool startCSEULadderPvpMatch(Node* screen, int value, Replayed done) {
  return MatchCommon::start({MatchType::EuroLadder, "cseuroladder", MatchKind::Native}, {screen, done, "", value},
                            &MatchViewModel::ladderViewMatch);
}

bool startStarsPrepareMatch(Node* screen, int value, Replayed done) {
  return MatchCommon::start({MatchType::StarsPrepare, "", MatchKind::Native}, {screen, done, "", value},
                            &MatchViewModel::starViewMatch);
}

bool startFirstMatch(Node* screen) {
  return MatchCommon::start({MatchType::First}, {screen}, &FirstMatchModel::viewMatch);
}
