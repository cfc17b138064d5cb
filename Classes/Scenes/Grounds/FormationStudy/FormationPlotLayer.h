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
  // The number of the section; 0: the player continues a plot that he had left, without the page of sections below.
  int number;
  int plot;
  Ref<FormationQuestionVo> question;
};

// Shows a plot step by step: a line or a question is typed, then a card, the answers or the section's result appears. A
// tap completes the line, and the next tap goes on.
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
  void showReady(bool ready);  // "ready": a tap leads to the next step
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
