#pragma once
#include "Net/BaseModel.h"

// A club in the football class, or the robot that plays against it in a duel.
struct FCMainInfoVo : BaseObject {
  FIELD(int, Icon)
  FIELD(std::string, TeamName)
  FIELD(int, RankId)
  FIELD(std::string, RankDesc)
  FIELD(int, Star)
  FIELD(int, LevelStar)  // number of stars that complete the rank; below 1: there is no such number
  FIELD(int, FootballCoin)
  FIELD(int, SupplyCoin)     // coins that can be claimed
  FIELD(int, CoinCountDown)  // seconds until coins can be claimed
  FIELD(int, MaxLevel)       // not 0: the club has the highest rank
  FIELD(int, SucessiveWin)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(int, Score)  // points in a duel
};

struct FCTaskVo : BaseObject {
  FIELD(int, HomeworkId)
  FIELD(std::string, HomeworkDesc)
  FIELD(int, CompleteNum)
  FIELD(int, AwardNum)  // the CompleteNum at which the task is done
  FIELD(int, HomeworkStatus)
  Dictionary<GoodsExVo> propDic;
};

struct FCAnswerInfoVo : BaseObject {
  FIELD(int, Id)  // 1: the right answer
  FIELD(std::string, Answer)
};

struct FCQAInfoVo : BaseObject {
  FIELD(int, QuestionId)
  FIELD(int, Icon)
  FIELD(std::string, Title)
  Dictionary<FCAnswerInfoVo> answerDic;  // by index
};

struct FCRobotAnswerVo : BaseObject {
  FIELD(int, Score)
  FIELD(int, CorrectNum)    // number of right answers
  FIELD(int, AnswerStatus)  // 1: the robot's answer is right
  FIELD(int, AnswerId)
  FIELD(int, AnswerSeconds)  // milliseconds left on the clock when the robot answers
};

struct FCResultVo : BaseObject {
  FIELD(int, SucessiveWin)
  FIELD(int, Sucessive)  // right answers in a row
  FIELD(int, EarnCoin)
  FIELD(int, EarnStar)
  FIELD(int, RobotSucessive)
  FIELD(int, ResultStatus)
  FIELD(int, LevelUpStatus)  // 1: the result page shows the text "level_up_tip"
};

struct FootballClassRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(int, Icon)
  FIELD(int, Star)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(std::string, RankId)  // the name of the rank
  FIELD(std::string, TeamName)
  Dictionary<GoodsExVo> propDic;
};

class FootballClassModel : public BaseModel {
 public:
  FIELD(int, FootBallClassTip)  // above 0: homework has a reward to claim
  FIELD(int, FootBallClassChapterTip)
  FIELD(int, FinishStatus)  // 1: an assistant plays the duels of the day
  FIELD(int, GetCoin)       // coins just claimed
  FIELD(int, RemianTime)
  FIELD(int, AwardStatus)  // status of the homework just claimed
  // The next four fields are the state of a duel.
  FIELD(int, QuestionNo)
  FIELD(int, QaStatus)
  FIELD(int, MyScore)
  FIELD(int, RobotScore)
  FIELD(int, MyRank)

  FCMainInfoVo mainInfo, robotInfo;
  Dictionary<FCTaskVo> dayTaskDic;  // by homework id
  Dictionary<GoodsExVo> awardDic;
  FCQAInfoVo qaInfo;
  FCRobotAnswerVo robotAnswerInfo;
  FCResultVo resultInfo;
  Dictionary<FootballClassRankVo> rankDic;  // by index

  bool getMainInfo(Call<> done) { return post(1938, &FootballClassModel::onGetMainInfoCb, done); }
  bool getLingquCoin(Call<> done) { return post(1939, &FootballClassModel::onGetLingquCoinCb, done); }
  bool getDayTaskInfo(Call<> done) { return post(1940, &FootballClassModel::onGetDayTaskInfoCb, done); }
  bool getLingquDayTask(int homework, Call<> done) {
    return post(1941, {{"homeworkId", homework}}, &FootballClassModel::onGetLingquDayTaskCb, done);
  }
  bool getKonwledgeInfo(int rank, Call<> done) {
    return post(1942, {{"rankId", rank}}, &FootballClassModel::onGetKonwledgeInfoCb, done, Animated);
  }
  // "score" is the id of a row in the score table. "answer" is 0 if the player has not answered in time.
  bool getKonwledgeAnswer(int score, int answer, int question, Call<> done) {
    return post(1943, {{"scoreId", score}, {"answerId", answer}, {"questionNo", question}},
                &FootballClassModel::onGetKonwledgeAnswerCb, done, Ordered);
  }
  bool getSelectLevelInfo(Call<> done) { return post(1944, &FootballClassModel::onGetSelectLevelInfoCb, done); }
  bool getRankInfo(Call<> done) { return post(1945, &FootballClassModel::onGetRankInfoCb, done); }

 private:
  void onGetMainInfoCb(const Json::Value& data);
  void onGetLingquCoinCb(const Json::Value& data);
  void onGetDayTaskInfoCb(const Json::Value& data);
  void onGetLingquDayTaskCb(const Json::Value& data);
  void onGetKonwledgeInfoCb(const Json::Value& data);
  void onGetKonwledgeAnswerCb(const Json::Value& data);
  void onGetSelectLevelInfoCb(const Json::Value& data);
  void onGetRankInfoCb(const Json::Value& data);
  void readRound(const Json::Value& data);
};
