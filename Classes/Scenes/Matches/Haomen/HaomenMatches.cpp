/*
 * Starts the two kinds of elite match through MatchCommon, each with its own settings, request and
 * callback. The "brings" functions carry a new balance from the response into the team's data.
 */
#include "Scenes/Matches/Haomen/HaomenMatches.h"

#include "Scenes/Matches/Show/MatchCommon.h"
#include "Scenes/Matches/Show/NewMatchResultScene.h"
#include "Util/Team/UserData.h"

namespace {

void takeHaomenPrestige(MatchModel& match) {
  // The cast relies on this function being paired with MatchesNewHaomenPveModel::match below; with
  // another model's request it would be wrong. A response without prestige leaves the team's value
  // alone.
  if (const auto prestige = static_cast<MatchesNewHaomenPveModel&>(match).prestige)
    user().teamInfo.setPrestige(*prestige);
}

void takeHaomenDiamonds(MatchModel& match) {
  // The same pairing holds here with MatchesHaomenPveModel::match.
  if (const auto diamonds = static_cast<MatchesHaomenPveModel&>(match).diamonds) user().teamInfo.setDiamond(*diamonds);
}

}  // namespace

bool startNewHaomenPveMatch(Node* screen, Call<MatchesNewHaomenPveModel&> done) {
  return MatchCommon::start({.luaTypeName = "haomen",
                             .brings = takeHaomenPrestige,
                             .result = [](NewMatchResultScene& result,
                                          const MatchGains& gains) { result.addPoints("hdjf002.png", gains.points); }},
                            {screen, done}, &MatchesNewHaomenPveModel::match);
}

bool startHaomenPveMatch(Node* screen, const std::string& name, int matchId, Call<MatchesHaomenPveModel&> done) {
  return MatchCommon::start(
      {.player = MatchKind::Native, .totals = MatchKind::Team, .brings = takeHaomenDiamonds, .away = names::kTitle},
      {screen, done, name}, &MatchesHaomenPveModel::match, matchId);
}
