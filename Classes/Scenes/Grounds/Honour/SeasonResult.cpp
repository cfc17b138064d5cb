/*
 * Puts a club's result in one competition into words: reached tells how far it came, record its
 * wins, draws and defeats. reached picks a helper by competition and, for the cups, by whether the
 * level is a final place or a stage.
 */
#include "Scenes/Grounds/Honour/SeasonResult.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Model/Grounds/Honour/HonourSeason.h"
#include "Scenes/Common/Competition/MatchStage.h"

namespace seasonResult {
namespace {

std::string leg(int number) { return texts::match("lun", number); }
// Counts from 1: 3 with 'A' gives "C". Numbers outside 1 to 26 give an empty text.
std::string letter(char first, int number) {
  return number >= 1 && number <= 26 ? std::string(1, static_cast<char>(first + number - 1)) : "";
}

// Returns the text for a match of the knock-out rounds: three rounds of two legs, from the last sixteen on.
std::string knockOut(int match) {
  // match has to be 0 to 5, which both callers ensure. 3 gives 3 / 2 = 1, "14juesai", and leg 3 %
  // 2 + 1 = 2.
  constexpr const char* kRounds[] = {"18juesai", "14juesai", "12juesai"};
  return texts::match(kRounds[match / 2]) + leg(match % 2 + 1);
}

std::string leagueRank(const HonourMatchVo& match) {
  const int level = match.getMatchLevel();
  const std::string key = formatted("leaguelevel%d", level);
  const bool oneGroup = level == 1 || level == 5;
  return oneGroup ? texts::match(key, match.getMatchRank())
                  : texts::match(key, match.getMatchGroup(), match.getMatchRank());
}

std::string groupCupStage(int stage, int group) {
  constexpr int kAcross = 7;
  // The finals come before the seat check, since their texts do not need a seat.
  if (stage == 8 || stage == 9) return texts::match("zujuesai") + leg(stage - 7);
  if (stage == 10 || stage == 11) return texts::match("zongjuesai");
  // Rounds up to rows of seven: seat 7 gives row 1, "A", and seat 8 gives (8 + 6) / 7 = 2, "B".
  const int seat = matchStage::seat(group), row = (seat + kAcross - 1) / kAcross;
  if (seat == 0 || stage > 7) return "";
  if (stage == 1) return texts::match("zuzige", matchStage::seatName(seat));
  if (stage <= 4) return texts::match("zuyusai", matchStage::seatName(seat)) + leg(stage - 1);
  return texts::match("zufusai", letter('A', row)) + leg(stage - 4);
}

std::string championsStage(int stage, int group) {
  if (stage <= 6) return texts::match("xiaozu", letter('A', group)) + leg(stage);
  // Stages 7 to 12 become matches 0 to 5, so stage 8 is the second leg of the first round.
  if (stage <= 12) return knockOut(stage - 7);
  if (stage == 13) return texts::match("chamzongjuesai");
  return stage <= 15 ? texts::match(formatted("chamzige%d", stage - 13)) : "";
}

std::string allianceStage(int stage) {
  if (stage <= 3) return texts::match("lun2", stage);
  if (stage <= 9) return knockOut(stage - 4);
  return stage == 10 ? texts::match("zongjuesai") : "";
}

std::string cupPrize(int competition, int place) {
  constexpr const char* kChampions[] = {"gjaward1", "gjaward2", "gjaward3", "gjaward8", "gjaward5", "gjaward6"};
  constexpr const char* kAlliance[] = {"gjaward1", "gjaward2", "gjaward3", "lmaward4", "lmaward5", "gjaward7"};
  if (competition == HonourMatchVo::GroupCup) return texts::match(formatted("award%d", std::min(place, 8)));
  // Places from 6 on share the last text. place must be at least 1, or the index turns negative;
  // reached returns earlier for less.
  return texts::match((competition == HonourMatchVo::ChampionsCup ? kChampions : kAlliance)[std::min(place, 6) - 1]);
}

}  // namespace

std::string reached(const HonourMatchVo& match) {
  // The level is a division in the league, but a place or a stage in the cups, depending on the
  // log status.
  const int level = match.getMatchLevel(), competition = match.getType();
  if (level < 1) return "";
  if (competition == HonourMatchVo::League) return leagueRank(match);
  if (match.getLogStatus() == HonourMatchVo::Place) return cupPrize(competition, level);
  if (match.getLogStatus() != HonourMatchVo::Stage) return "";
  if (competition == HonourMatchVo::GroupCup) return groupCupStage(level, match.getMatchGroup());
  return competition == HonourMatchVo::ChampionsCup ? championsStage(level, match.getMatchGroup())
                                                    : allianceStage(level);
}

std::string record(const HonourMatchVo& match) {
  if (match.getMatchLevel() == 0) return "";
  // For this cup the text takes the wins alone.
  if (match.getType() == HonourMatchVo::GroupCup) return texts::match("winNum", match.getWin());
  return texts::match("win_draw_fail", match.getWin(), match.getDraw(), match.getFail());
}

}  // namespace seasonResult
