#pragma once
#include "Model/Games/Shared/GameRankVo.h"
#include "Net/BaseModel.h"

struct TriviaListVo : BaseObject {
  FIELD(int, Id)  // 1: the right answer
  FIELD(std::string, Answer)
  bool isRight() const { return getId() == 1; }
};

struct FootballTriviaVo : BaseObject {
  FIELD(std::string, Title)
  FIELD(int, CountDown)     // seconds left for the whole quiz
  FIELD(int, QuestionType)  // 1 to 3
  FIELD(int, Score)
  Dictionary<TriviaListVo> triviaList;
};

// A score that wins goods.
struct TriviaAwardVo : BaseObject {
  enum Status { Closed = 0, Ready = 1, Taken = 2 };
  FIELD(int, Id)
  FIELD(int, Score1)
  FIELD(int, Score2)  // score that is needed
  FIELD(int, Status)
  Dictionary<GoodsExVo> propDic;
};

// The football quiz: questions one after another until the time is up, awards for its scores, and the rankings.
class ActivityFootballTriviaModel : public BaseModel {
 public:
  enum State { Idle = 0, NotStarted = 1, Asking = 2, Over = 3, Closed = 4 };
  FIELD(int, DayRank)  // below 1: not in the ranking
  FIELD(int, DayScore)
  FIELD(int, WeekRank)
  FIELD(int, WeekScore)
  FIELD(int, AwardStatus)  // number of awards that can be claimed
  FIELD(int, AnswerStatus)
  FootballTriviaVo triviaVo;
  Dictionary<TriviaAwardVo> awardDic;
  Dictionary<GameRankVo> dayRankDic, weekRankDic;

  bool getTriviaInfo(Call<> done) { return post(1784, &ActivityFootballTriviaModel::onTriviaInfoCb, done); }
  bool start(Call<> done) { return post(1785, &ActivityFootballTriviaModel::onQuestionCb, done); }
  bool answer(int option, Call<> done) {
    return post(1786, {{"answer", option}}, &ActivityFootballTriviaModel::onQuestionCb, done, Animated);
  }
  bool lingqu(int id, Call<> done) { return post(1787, {{"id", id}}, &ActivityFootballTriviaModel::onLingquCb, done); }
  bool getRankInfo(Call<> done) {
    return post(1788, &ActivityFootballTriviaModel::onGetRankInfoCb, done, BaseModel::Asking);
  }

 private:
  void onTriviaInfoCb(const Json::Value& data);
  void onQuestionCb(const Json::Value& data);
  void onLingquCb(const Json::Value& data);
  void onGetRankInfoCb(const Json::Value& data);
};
