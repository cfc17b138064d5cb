#include "Scenes/Matches/Show/ReplayMatches.h"

#include "Base/Screens.h"
#include "Model/Matches/Show/FirstMatchModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

namespace {

const bool kIsFirstMatch = (screens.firstMatch = &startFirstMatch, true);

}  // namespace

bool startLeaguePvpMatch(Node* screen, int matchId, Replayed done, bool report) {
  return MatchCommon::start({MatchType::Replay, "league"}, {.screen = screen, .done = done, .report = report},
                            &MatchViewModel::viewMatch, matchId);
}

bool startSummitPvpMatch(Node* screen, int matchId, Replayed done, bool report) {
  return MatchCommon::start({MatchType::Replay, "league"}, {.screen = screen, .done = done, .report = report},
                            &MatchViewModel::clanPvpViewMatch, matchId);
}

bool startEmailPvpMatch(Node* screen, int matchId, Replayed done) {
  return MatchCommon::start({MatchType::Replay, "emailviewmatch"}, {screen, done}, &MatchViewModel::emailViewMatch,
                            matchId);
}

bool startKuafuPvpMatch(Node* screen, int matchId, Replayed done) {
  return MatchCommon::start({MatchType::CrossServerReplay, "kuafu"}, {screen, done}, &MatchViewModel::kuafuViewMatch,
                            matchId);
}

bool startStarsPvpMatch(Node* screen, int matchId, Replayed done) {
  return MatchCommon::start({MatchType::Replay, "", MatchKind::Native}, {screen, done},
                            &MatchViewModel::starPvpViewMatch, matchId);
}

bool startCSEUFinalPvpMatch(Node* screen, int matchId, Replayed done) {
  return MatchCommon::start({MatchType::Replay}, {screen, done}, &MatchViewModel::finalViewMatch, matchId);
}

bool startClanPvpMatch(Node* screen, int matchId, Replayed done) {
  return MatchCommon::start({MatchType::ClanReplay, "clanpvp", MatchKind::Scripts}, {screen, done},
                            &MatchViewModel::clanPvpViewMatch, matchId);
}

bool startCSEUFriendPvpMatch(Node* screen, Replayed done) {
  return MatchCommon::start({MatchType::Replay}, {screen, done}, &MatchViewModel::prepareFriendViewMatch);
}

bool startCSEULadderPvpMatch(Node* screen, Replayed done) {
  return MatchCommon::start({MatchType::EuroLadder, "cseuroladder", MatchKind::Native}, {screen, done},
                            &MatchViewModel::ladderViewMatch);
}

bool startStarsPrepareMatch(Node* screen, Replayed done) {
  return MatchCommon::start({MatchType::StarsPrepare, "", MatchKind::Native}, {screen, done},
                            &MatchViewModel::starViewMatch);
}

bool startFirstMatch(Node* screen) {
  return MatchCommon::start({MatchType::First}, {screen}, &FirstMatchModel::viewMatch);
}
