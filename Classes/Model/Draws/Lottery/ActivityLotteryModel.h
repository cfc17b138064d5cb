#pragma once
#include "Data/Records/ActivityLotteryVo.h"
#include "Net/BaseModel.h"

// The results of the player's bets: of the last settlement, of the current one, and in total.
struct ActivityLotteryResLogVo : BaseObject {
  struct Log {
    int propNum = 0;  // chips won; below 0: lost
    int sumCount = 0, winCount = 0;
  };
  FIELD(std::string, DeadLine)
  Log last, current, total;
};

// Requests for bets of chips on the outcomes of football matches.
class ActivityLotteryModel : public BaseModel {
 public:
  enum ListType { Open = 1, Ended = 2 };

  FIELD(int, BetGainCount)                // number of ended matches with winnings to claim
  Dictionary<ActivityLotteryVo> quizDic;  // by id
  // This is null if the response to a claim has no results.
  Ref<ActivityLotteryResLogVo> resLogVo = make<ActivityLotteryResLogVo>();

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
