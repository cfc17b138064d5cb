#pragma once
#include "Data/Records/ActivityLotteryVo.h"
#include "Net/BaseModel.h"

// How the player's bets have ended: of the last settlement, of the running one, and in all.
struct ActivityLotteryResLogVo : BaseObject {
  struct Log {
    int propNum = 0;  // chips won, or below 0 lost
    int sumCount = 0, winCount = 0;
  };
  FIELD(std::string, DeadLine)
  Log last, current, total;
};

// Bets of chips on the outcomes of football matches.
class ActivityLotteryModel : public BaseModel {
 public:
  enum ListType { Open = 1, Ended = 2 };

  FIELD(int, BetGainCount)                                                  // ended matches with winnings to claim
  Dictionary<ActivityLotteryVo> quizDic;                                    // by id
  Ref<ActivityLotteryResLogVo> resLogVo = make<ActivityLotteryResLogVo>();  // none: a claim's answer does not tell it

  bool getLotteryList(int listType, Call<> done) {
    return post(1055, {{"type", listType}}, &ActivityLotteryModel::onGetLotteryList, done);
  }
  bool getBetLottery(int quizId, int num, int type, Call<> done) {
    return post(1056, {{"quizId", quizId}, {"num", num}, {"type", type}}, &ActivityLotteryModel::onBalances, done);
  }
  bool buyChips(int chips, Call<> done) {
    return post(1057, {{"chips", chips}}, &ActivityLotteryModel::onBalances, done);
  }
  bool getLotteryAward(int quizId, Call<> done) {
    return post(1220, {{"quizId", quizId}}, &ActivityLotteryModel::onGetLotteryAward, done);
  }

 private:
  void onGetLotteryList(const Json::Value& data);
  void onBalances(const Json::Value& data);
  void onGetLotteryAward(const Json::Value& data);
  void readLogs(const Json::Value& data);
};
