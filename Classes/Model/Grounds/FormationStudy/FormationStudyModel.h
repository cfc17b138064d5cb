#pragma once
#include "Net/BaseModel.h"

// Two books of lessons are answered alike; each has its own tables and commands.
enum class StudyBook { Formation = 1, Football = 2 };

// What a lesson asks.
struct FormationQuestionVo : BaseObject {
  FIELD(std::string, Title)
  Dictionary<Box<std::string>> answerDic;  // the answers' texts by their ids
};

class FormationStudyModel : public BaseModel {
 public:
  FIELD(int, PlotStatus)  // 1: the player has left in the middle of a plot
  FIELD(int, PlotId)      // that one
  FIELD(int, MatchId)     // its section
  FIELD(int, FootBallClassChapterTip)
  IntDictionary sectionStatusDic;  // by section
  Ref<FormationQuestionVo> questionVo = make<FormationQuestionVo>();

  FIELD(int, AwardType)  // these three: after an answer
  FIELD(int, Type)
  FIELD(int, OpenMatchId)  // the section that it has opened; 0: none
  static constexpr int kBadge = 2;
  static constexpr int kRight = 2, kWrong = 3;

  FIELD(int, AwardStatus)      // of the tasks: 0 locked, 1 ready, 2 taken
  IntDictionary taskMatchDic;  // section: its status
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
