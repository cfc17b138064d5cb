#pragma once
#include "Net/BaseModel.h"

// The two books of lessons. Their responses have the same form, but their tables and commands differ.
enum class StudyBook { Formation = 1, Football = 2 };

// The question of a lesson.
struct FormationQuestionVo : BaseObject {
  FIELD(std::string, Title)
  Dictionary<Box<std::string>> answerDic;  // texts of the answers, by the answer's id
};

class FormationStudyModel : public BaseModel {
 public:
  FIELD(int, PlotStatus)  // 1: the player has left a plot before its end
  FIELD(int, PlotId)      // the plot that the player has left
  FIELD(int, MatchId)     // the section of that plot
  FIELD(int, FootBallClassChapterTip)
  IntDictionary sectionStatusDic;  // by section id
  Ref<FormationQuestionVo> questionVo = make<FormationQuestionVo>();

  // The next three fields are the result of an answer.
  FIELD(int, AwardType)
  FIELD(int, Type)
  FIELD(int, OpenMatchId)  // the section that the answer has opened; 0: none
  static constexpr int kBadge = 2;
  static constexpr int kRight = 2, kWrong = 3;

  FIELD(int, AwardStatus)      // of the reward for the tasks: 0 locked, 1 ready, 2 taken
  IntDictionary taskMatchDic;  // status by section id
  Dictionary<GoodsExVo> awardDic;

  bool sectionListInfo(StudyBook book, Call<> done);
  bool questionInfo(StudyBook book, int section, Call<> done);
  bool answerQuestion(StudyBook book, int section, int answer, Call<> done);
  bool taskInfo(Call<> done) { return post(1590, &FormationStudyModel::taskInfoCb, done); }
  bool getAward(Call<> done) { return post(1591, &FormationStudyModel::awardGetCb, done); }

 private:
  void sectionListCb(const Json::Value& data);
  void questionInfoCb(const Json::Value& data);
  void answerCallback(const Json::Value& data);
  void taskInfoCb(const Json::Value& data);
  void awardGetCb(const Json::Value& data) { parseCommonAward(list(data, "awardList"), awardDic); }
  void readQuestion(const Json::Value& question, const char* answers, const char* text);

  StudyBook book_ = StudyBook::Formation;
};
