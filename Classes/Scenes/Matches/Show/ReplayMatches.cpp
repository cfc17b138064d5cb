/*
 * Starts matches that are watched and not played for a result here. Each function describes its
 * match as a MatchKind and passes it to MatchCommon::start() with the screen, the call for the end
 * and the model method that fetches the match. The result of that start is returned unchanged. Two
 * kinds add a function that draws their gains on the result board.
 */
#include "Scenes/Matches/Show/ReplayMatches.h"

#include "Base/ScreenHooks.h"
#include "Data/Names/Goods.h"
#include "Model/Matches/Show/FirstMatchModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Scenes/Matches/Show/NewMatchResultScene.h"
#include "Scenes/Start/Login/ChooseClub.h"

namespace {

// The comma expression runs while the program's globals are set up, and stores the function in the
// hook. The constant itself only gives the expression a place to run.
const bool kIsFirstMatch = (screenHooks.firstMatch = &startFirstMatch, true);

// Places 0 and 1 are taken from the club's names and place 2 from the team's.
constexpr ShownNames kTeamAtEnd{names::kClub[0], names::kClub[1], names::kTeam[2]};

// Holds what most replays share: club names for the home side and no function for gains. The
// members are named in the order of their declaration in MatchKind, as C++ requires.
constexpr MatchKind replayKind(const char* luaTypeName, MatchKind::Player player = MatchKind::Anyone) {
  return {.luaTypeName = luaTypeName, .player = player, .home = names::kClub, .result = nullptr};
}

// The points can be negative, so the picture font needs a minus.
void showLadderPoints(NewMatchResultScene& result, const MatchGains& gains) {
  // The caption and the number stand where addPoints() puts them by default, but the number has
  // another font and scale.
  result.panel().add(make<Sprite>("hdjf001.png"), result.at(296, 295));
  auto* number = result.panel().add(make<AtlasLabel>(std::to_string(gains.points), "cseu_score.png", 30.0f, 42.0f, '-'),
                                    result.at(363, 295));
  number->setAnchor(0, 0.5f);
  number->setScale(0.6f);
}

void showStarsPay(NewMatchResultScene& result, const MatchGains& gains) {
  constexpr int kStarsPay = 1001;  // item that is won in preparation matches
  showLadderPoints(result, gains);
  // The list has one entry, built from gains.props. addGoodsRow() makes it smaller and moves it if
  // the match was not won.
  result.addGoodsRow({make<GoodsExVo>(goods::kItem, kStarsPay, gains.props)});
}

}  // namespace

bool startLeaguePvpMatch(Node* screen, int matchId, Replayed done, bool report) {
  return MatchCommon::start(replayKind("league"), {.screen = screen, .done = done, .report = report},
                            &MatchViewModel::viewMatch, matchId);
}

bool startSummitPvpMatch(Node* screen, int matchId, Replayed done, bool report) {
  // This differs from startLeaguePvpMatch() in the model method alone, which it shares with
  // startClanPvpMatch().
  return MatchCommon::start(replayKind("league"), {.screen = screen, .done = done, .report = report},
                            &MatchViewModel::clanPvpViewMatch, matchId);
}

bool startEmailPvpMatch(Node* screen, int matchId, Replayed done) {
  return MatchCommon::start(replayKind("emailviewmatch"), {screen, done}, &MatchViewModel::emailViewMatch, matchId);
}

bool startKuafuPvpMatch(Node* screen, int matchId, Replayed done) {
  // Written out and not made by replayKind(), because marksAll has to be switched off as well.
  return MatchCommon::start({.luaTypeName = "kuafu", .home = names::kClub, .result = nullptr, .marksAll = false},
                            {screen, done}, &MatchViewModel::kuafuViewMatch, matchId);
}

bool startStarsPvpMatch(Node* screen, int matchId, Replayed done) {
  return MatchCommon::start(replayKind("", MatchKind::Native), {screen, done}, &MatchViewModel::starPvpViewMatch,
                            matchId);
}

bool startCSEUFinalPvpMatch(Node* screen, int matchId, Replayed done) {
  // A copy is needed here, since failure is not among the parameters of replayKind().
  MatchKind kind = replayKind("");
  kind.failure = MatchKind::CallAndText;
  return MatchCommon::start(kind, {screen, done}, &MatchViewModel::finalViewMatch, matchId);
}

bool startClanPvpMatch(Node* screen, int matchId, Replayed done) {
  // These values go by position, so they depend on luaTypeName and player being the first two
  // members of MatchKind.
  return MatchCommon::start({"clanpvp", MatchKind::Scripts}, {screen, done}, &MatchViewModel::clanPvpViewMatch,
                            matchId);
}

bool startCSEUFriendPvpMatch(Node* screen, Replayed done) {
  // The model method takes no match id, so none is passed on. The ladder and the preparation match
  // work the same way.
  return MatchCommon::start(replayKind(""), {screen, done}, &MatchViewModel::prepareFriendViewMatch);
}

bool startCSEULadderPvpMatch(Node* screen, Replayed done) {
  // Both sides use the mixed names, and the board shows the ladder points without advice after a
  // defeat.
  return MatchCommon::start({.luaTypeName = "cseuroladder",
                             .player = MatchKind::Native,
                             .home = kTeamAtEnd,
                             .away = kTeamAtEnd,
                             .result = showLadderPoints,
                             .advises = false},
                            {screen, done}, &MatchViewModel::ladderViewMatch);
}

bool startStarsPrepareMatch(Node* screen, Replayed done) {
  return MatchCommon::start(
      {.player = MatchKind::Native, .home = names::kClub, .result = showStarsPay, .advises = false}, {screen, done},
      &MatchViewModel::starViewMatch);
}

bool startFirstMatch(Node* screen) {
  // There is no call for the end here. The kind names the choice of a club as the next scene, and
  // skipping is ruled out.
  return MatchCommon::start(
      {.home = names::kTeam, .away = names::kTeam, .next = &ChooseClub::scene, .skip = MatchKind::Never}, {screen},
      &FirstMatchModel::viewMatch);
}
