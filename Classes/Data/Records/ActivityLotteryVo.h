#pragma once
#include <cmath>

#include "Data/Record.h"
#include "engine/base/whole.h"

// A match of the lottery, and what the player has staked on its outcomes.
struct ActivityLotteryVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, StartTime)
  FIELD(std::string, LeagueName)
  FIELD(std::string, HomeName)
  FIELD(std::string, VisitName)
  FIELD(int, HomeRank)
  FIELD(int, VisitRank)
  FIELD(int, HomeRangQiu)  // the handicap in goals
  FIELD(long long, RemainTime)
  FIELD(int, QuizType)  // kind of bet
  FIELD(int, MinType)   // variant of the bet

  FIELD(double, HomeWinOdds)
  FIELD(double, DrawOdds)
  FIELD(double, VisitWinOdds)
  FIELD(double, FourOdds)
  FIELD(double, FiveOdds)
  FIELD(double, SixOdds)
  FIELD(int, HomeBetNum)
  FIELD(int, DrawBetNum)
  FIELD(int, VisitBetNum)
  FIELD(int, FourBetNum)
  FIELD(int, FiveBetNum)
  FIELD(int, SixBetNum)
  FIELD(int, BetNum)
  FIELD(int, BetType, -1)  // the outcome on which the player has bet last

  FIELD(int, MatchStatus, -1)  // the outcome that has won, once the match has ended
  FIELD(int, HomeScore)
  FIELD(int, VisitScore)
  FIELD(int, AwardStatus)  // 1: winnings to claim, 2: claimed

  struct Outcome {
    int stake = 0;
    double odds = 0;
    int winnings() const { return winningsOf(stake, odds); }
  };
  // Returns whole chips, rounded up. Subtracts a little first, since odds aren't exact in binary: 100 chips at 1.1 give
  // 110.
  static int winningsOf(int stake, double odds) {
    constexpr double kRounding = 1e-6;
    return stake > 0 && odds > 0 ? toWhole(std::ceil(stake * odds - kRounding)) : 0;
  }
  Outcome outcome(int betType) const {  // 1 to 6
    const Outcome all[] = {{mHomeBetNum, mHomeWinOdds}, {mDrawBetNum, mDrawOdds}, {mVisitBetNum, mVisitWinOdds},
                           {mFourBetNum, mFourOdds},    {mFiveBetNum, mFiveOdds}, {mSixBetNum, mSixOdds}};
    return betType >= 1 && betType <= 6 ? all[betType - 1] : Outcome{};
  }
  void addStake(int betType, int chips) {
    int ActivityLotteryVo::*const stakes[] = {&ActivityLotteryVo::mHomeBetNum,  &ActivityLotteryVo::mDrawBetNum,
                                              &ActivityLotteryVo::mVisitBetNum, &ActivityLotteryVo::mFourBetNum,
                                              &ActivityLotteryVo::mFiveBetNum,  &ActivityLotteryVo::mSixBetNum};
    if (betType >= 1 && betType <= 6) this->*stakes[betType - 1] += chips;
  }
  int outcomeCount() const { return mQuizType == 2 ? 6 : mQuizType >= 4 && mQuizType <= 6 ? 2 : 3; }
};
