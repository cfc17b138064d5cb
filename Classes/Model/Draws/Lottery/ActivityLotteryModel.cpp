#include "Model/Draws/Lottery/ActivityLotteryModel.h"

#include "Model/Readers/Balances.h"

void ActivityLotteryModel::onGetLotteryList(const Json::Value& data) {
  using Quiz = ActivityLotteryVo;
  static constexpr FieldOf<Quiz> kQuiz[] = {FIELDS(Quiz, Id, StartTime, LeagueName, HomeName, HomeRank, HomeScore,
                                                   MatchStatus, AwardStatus, QuizType, MinType),
                                            {"visitingName", &Quiz::mVisitName},
                                            {"visitingRank", &Quiz::mVisitRank},
                                            {"visitingScore", &Quiz::mVisitScore},
                                            {"letTheBall", &Quiz::mHomeRangQiu},
                                            {"quizRemainTime", &Quiz::mRemainTime},
                                            {"num", &Quiz::mBetNum},
                                            {"type", &Quiz::mBetType},
                                            {"homeWin", &Quiz::mHomeWinOdds},
                                            {"draw", &Quiz::mDrawOdds},
                                            {"visitingWin", &Quiz::mVisitWinOdds},
                                            {"fourWin", &Quiz::mFourOdds},
                                            {"fiveWin", &Quiz::mFiveOdds},
                                            {"sixWin", &Quiz::mSixOdds},
                                            {"homeNum", &Quiz::mHomeBetNum},
                                            {"drawNum", &Quiz::mDrawBetNum},
                                            {"visitingNum", &Quiz::mVisitBetNum},
                                            {"fourNum", &Quiz::mFourBetNum},
                                            {"fiveNum", &Quiz::mFiveBetNum},
                                            {"sixNum", &Quiz::mSixBetNum}};
  onBalances(data);
  setBetGainCount(integer(data, "count"));
  resLogVo->setDeadLine(text(data, "newDay"));
  readLogs(data);
  readList(quizDic, member(data, "list"), kQuiz, &Quiz::mId);
}

void ActivityLotteryModel::onBalances(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond, Chips)});
}

void ActivityLotteryModel::onGetLotteryAward(const Json::Value& data) {
  storeBalances(data, {{"propNum", &TeamInfoVo::mChips}});
  if (member(data, "sumLog").isNull())
    resLogVo = {};
  else
    readLogs(data);
}

void ActivityLotteryModel::readLogs(const Json::Value& data) {
  for (auto [name, log] :
       {std::pair{"lastLog", &resLogVo->last}, {"newLog", &resLogVo->current}, {"sumLog", &resLogVo->total}}) {
    const Json::Value& values = member(data, name);
    *log = {integer(values, "propNum"), integer(values, "sumCount"), integer(values, "winCount")};
  }
}
