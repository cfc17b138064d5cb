#pragma once
#include "Base/Unfinished.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Grounds/FormationStudy/FormationStudy.h"

class Armature;
class TyperLabel;

struct StudyPlot {
  StudyBook book;
  int section;
  int number;  // of the section; 0: a plot that the player had left, behind which the sections are not open
  int plot;
  Ref<FormationQuestionVo> question;
};

// Tells a plot step by step: a typed line, then a card, the question, or how the section ended. A tap completes the
// line, the next one goes on.
class FormationPlotLayer : public SubLayer, public Unfinished {
 public:
  explicit FormationPlotLayer(const StudyPlot& plot) : plot_(plot) {}
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  enum StepType { Card = 1, Question = 2, Passed = 3, Failed = 4, Opened = 5 };

  void setConfigData(int step);
  void clearView();
  void showNumber();
  void showLine();
  void showAnswers();
  Armature* addArmature(const char* name);
  void showReady(bool ready);  // whether a tap leads on
  void leave();

  void typerEndCallback();
  void showCard();
  void showPassed();
  void play(const std::string& movement);

  void nextBtnCallback();
  void changeToNext();
  void answerBtnCallback(Widget* option);
  void onAnswerCb(FormationStudyModel& model);

  StudyPlot plot_;
  Ref<FormationPlotVo> step_ = make<FormationPlotVo>();
  bool ready_ = false;
  int result_ = 0, awardType_ = 0, openMatchId_ = 0;  // of the last answer
  Dictionary<GoodsExVo> awards_;
  Pending<FormationStudyModel> request_;
  Widget *panel_ = nullptr, *answers_ = nullptr, *option_ = nullptr;
  TyperLabel* line_ = nullptr;
  Armature* armature_ = nullptr;
  Weak<Node> badge_;
};
