#pragma once
#include "Model/Staff/Teens/Assessment.h"
#include "Scenes/Staff/Teens/TeensPage.h"
#include "Scenes/Staff/TeensTraining/AssessPanel.h"
#include "Util/Team/UserData.h"

// The followed player's attributes, beside those that his next assessment demands. He also takes the assessment here.
class TeensPlayerReportLayer : public TeensPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  using Self = TeensPlayerReportLayer;

  const PlayerInstanceVo& player() const { return report_.playerVo.playerInstance; }
  const std::string& storedChoice() const { return report_.playerVo.getAssessmentTemp(); }
  int kind() const { return assessment_.getMinType(); }
  size_t choices() const { return assess::choicesOf(assessment_, user().teamInfo.getIcon()); }

  void requestEnter();
  void enterCb(TeensModel& model);
  void findAssessment();
  void calTargetData();
  void updateAttrLab();
  void showItems();

  void trainBtnCallback();
  void selectBtnCallback();
  void selectLogic();
  void selectTargetCallback(const ReformItemVo& option);
  void selectKaoheItemCb();
  void kaoheBtnCallback();
  void kaoheCb(TeensModel& model);

  TeensPlayerReportVo report_;
  TeensPlayerAssessVo assessment_;     // the next assessment; if all are passed, the last one
  assess::Item item_, requestedItem_;  // the item chosen for the assessment, and the one in the open request
  bool allPassed_ = false, attrReached_ = true;
  Widget* board_ = nullptr;
  AssessPanel panel_;
};
