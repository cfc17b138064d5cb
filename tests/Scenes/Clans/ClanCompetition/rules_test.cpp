/*
 * Checks the calculations behind the competition screens, which need no scene or server: the axis
 * of the score chart, the fill of the score bar and the match at which the bracket opens.
 */
#include <gtest/gtest.h>

#include "Scenes/Clans/ClanCompetition/ClanJBSLayer.h"
#include "Scenes/Clans/ClanCompetition/ClanRecordLayer.h"
#include "Scenes/Clans/ClanCompetition/ClanScoreBoard.h"

namespace {

TEST(ClanCompetitionRules, TheScoreAxisCoversTheLowestAndHighestScoreOfTheSeason) {
  const struct {
    // The lowest label is the multiple of 50 just below the least score, but not under 50: 120
    // gives 100, 100 gives 50 and 900 gives 850. Reversed limits still give one row, and a huge
    // range stops at 60 rows.
    int least, most, rows, lowest;
  } kCases[] = {{120, 200, 4, 100}, {100, 200, 5, 50},  {30, 200, 5, 50},
                {0, 0, 1, 50},      {900, 100, 1, 850}, {0, 2000000000, 60, 50}};
  for (const auto& season : kCases) {
    const ClanScoreAxis axis(season.least, season.most);
    EXPECT_EQ(axis.rows, season.rows) << season.least << " to " << season.most;
    EXPECT_EQ(axis.lowest, season.lowest) << season.least << " to " << season.most;
  }
  EXPECT_FLOAT_EQ(ClanScoreAxis(120, 200).y(175), 256.25f);
  EXPECT_FLOAT_EQ(ClanScoreAxis(0, 0).y(0), 0);
}

TEST(ClanCompetitionRules, TheScoreBarSpreadsTheStagesOverItsMiddlePart) {
  Dictionary<ClanStageVo> stages;
  EXPECT_EQ(scoreBarFill(50, stages), 0);
  stages.need(0).setTopScore(1);
  EXPECT_EQ(scoreBarFill(50, stages), 0);
  stages.need(1).setTopScore(101);
  // With stages at 1 and 101, each point is worth 0.8: 0 gives 9.6 and 100 gives 89.6. At 113 the
  // bar reaches 100 and stays there, and -50 would be below 0 and gives 0. With fewer than two
  // stages it stays empty.
  for (const auto& [score, fill] : {std::pair(0, 9.6), {100, 89.6}, {113, 100}, {500, 100}, {-50, 0}})
    EXPECT_NEAR(scoreBarFill(score, stages), fill, 1e-9) << score;
}

TEST(ClanCompetitionRules, TheBracketOpensAtTheClansOwnMatchOfTheRound) {
  ClanJinBiaoSaiVo bracket;
  bracket.matchDic.need(3).home.id = 7;
  bracket.matchDic.need(6).visiting.id = 7;
  // Clan 7 is at home in match 3 and visiting in match 6, so both sides are searched. A clan that
  // is not found gets the first match of the round, 1 or 5, and an unknown round falls back to 1.
  const struct { int round, clan, key; } kCases[] = {{1, 7, 3}, {1, 8, 1}, {2, 7, 6}, {2, 8, 5}, {3, 7, 7}, {9, 7, 1}};
  for (const auto& own : kCases) {
    bracket.setMatchLevel(own.round);
    bracket.setCorpsId(own.clan);
    EXPECT_EQ(ownBracketMatch(bracket), own.key) << own.round << " " << own.clan;
  }
}

}  // namespace
