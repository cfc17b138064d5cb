/*
 * Starts the matches and sweeps of the two careers by describing each kind of match to
 * MatchCommon::start(), together with the model method to use. The three functions of the player's
 * career share careerKind() and use PlayerCareerPveModel; the other two use PveModel and take no
 * callback. Each returns what start() returns.
 */
#include "Scenes/Matches/Career/CareerMatches.h"

#include "Data/Names/Codes.h"
#include "Model/Matches/Career/PveModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Scenes/Matches/Show/WonCards.h"
#include "engine/base/notifications.h"

namespace {

MatchKind careerKind(const char* luaTypeName, MatchKind::Sweep sweep) {
  return {.luaTypeName = luaTypeName,
          .totals = MatchKind::Team,
          .sweep = sweep,
          .shortage = code::kNoStamina,
          .away = names::kTitle,
          .goods = MatchKind::Winners};
}

void takeSweeps(MatchModel& match) {
  // The cast is not checked, so this function fits just those kinds that are started with a method
  // of PlayerCareerPveModel.
  const auto& career = static_cast<PlayerCareerPveModel&>(match);
  for (const MatchGains::Drops& drops : career.sweeps) addWonDrops(drops);
  // Posts the model's count if it is above 0, otherwise the number asked for: with 10 asked, 7
  // gives 7 and 0 gives 10.
  notifications::post("saodangManyTimes", career.getMatchCount() > 0 ? career.getMatchCount() : career.askedCount);
}

}  // namespace

bool startPlayerPveMatch(Node* screen, const std::string& name, int matchId, CareerDone done) {
  return MatchCommon::start(careerKind("career", MatchKind::NoSweep), {screen, done, name},
                            &PlayerCareerPveModel::match, matchId);
}

bool startPlayerPveMatchSaodang(Node* screen, const std::string& name, int matchId, CareerDone done) {
  return MatchCommon::start(careerKind("", MatchKind::Repeatable), {screen, done, name}, &PlayerCareerPveModel::saodang,
                            matchId);
}

bool startPlayerCareerMatchSaodang(Node* screen, const std::string& name, int matchId, int count, CareerDone done) {
  MatchKind kind = careerKind("", MatchKind::ScreensOwn);
  kind.brings = takeSweeps;
  return MatchCommon::start(kind, {screen, done, name}, &PlayerCareerPveModel::saodangManyTimes, matchId, count);
}

bool startPveMatch(const std::string& name, int matchId) {
  return MatchCommon::start({.totals = MatchKind::Team, .away = names::kTitle, .goods = MatchKind::Winners},
                            {.title = name}, &PveModel::match, matchId);
}

bool startPveMatchSaodang(Node* screen, const std::string& name, int matchId) {
  return MatchCommon::start(
      {.totals = MatchKind::Team, .sweep = MatchKind::Plain, .away = names::kTitle, .goods = MatchKind::Winners},
      {screen, {}, name}, &PveModel::saodang, matchId);
}
