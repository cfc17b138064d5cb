/*
 * Fills the quiz, its awards and its rankings from the answers. The opening request reuses the
 * handlers for a question and for a claim, so its answer has to carry the keys of both next to the
 * award list. Starting and answering share the question handler, which writes each new question
 * into the same triviaVo.
 */
#include "Model/Games/Trivia/ActivityFootballTriviaModel.h"

using Trivia = ActivityFootballTriviaModel;

void Trivia::onQuestionCb(const Json::Value& data) {
  constexpr FieldOf<FootballTriviaVo> kQuestion[] = {FIELDS(FootballTriviaVo, Title, CountDown, Score),
                                                     {"type", &FootballTriviaVo::mQuestionType}};
  constexpr FieldOf<TriviaListVo> kOption[] = {FIELDS(TriviaListVo, Id, Answer)};
  mAnswerStatus = integer(data, "answerStatus");
  read(triviaVo, data, kQuestion);
  readList(triviaVo.triviaList, list(data, "list"), kOption);
}

void Trivia::onTriviaInfoCb(const Json::Value& data) {
  constexpr FieldOf<TriviaAwardVo> kAward[] = {FIELDS(TriviaAwardVo, Id, Score1, Score2, Status)};
  onQuestionCb(data);
  onLingquCb(data);
  const Json::Value& awards = list(data, "awardList");
  readList(awardDic, awards, kAward);
  for (auto [place, award] : awardDic)
    parseCommonAward(list(awards[static_cast<int>(place)], "awardList"), award.propDic);
}

// A claim's answer changes only this count; the entries of awardDic keep their Status until
// onTriviaInfoCb reads them again.
void Trivia::onLingquCb(const Json::Value& data) { mAwardStatus = integer(data, "activityAnswerStatus"); }

void Trivia::onGetRankInfoCb(const Json::Value& data) {
  constexpr FieldOf<Trivia> kOwn[] = {FIELDS(Trivia, DayRank, DayScore, WeekRank, WeekScore)};
  read(*this, data, kOwn);
  readGameRanks(list(data, "dayRankList"), "list", dayRankDic);
  readGameRanks(list(data, "weekRankList"), "list", weekRankDic);
}
