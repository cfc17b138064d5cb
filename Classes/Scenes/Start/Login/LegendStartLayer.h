#pragma once
#include "Data/Campaigns/LegendStartData.h"
#include "Model/Start/Login/LegendStartModel.h"
#include "Scenes/Start/Login/LoginCommon.h"
#include "engine/ui/widgets.h"

class Armature;
class TyperLabel;

// The opening story of the user's club, told step by step. The server keeps how far it has been seen; at its end the
// game is entered anew.
class LegendStartLayer : public LoginCommon {
 public:
  static Ref<Scene> scene(int club, int step);
  LegendStartLayer();
  void setConfigData(int club, int step);
  void onExit() override;

 private:
  void showPicture();
  void showWords();
  void nextBtnCallback();
  void skipBtnCallback();
  void typerEndCallback();
  void changeToNext();
  void finish() { requestUpdateStep(100); }
  void requestUpdateStep(int step);
  void updateStepCallback(LegendStartModel& model);

  LegendStartVo step_;
  ImageView *background_, *picture_, *icon_;
  Button *withIcon_, *plain_;
  Armature* animation_ = nullptr;
  TyperLabel* words_;
  Label* report_;
  std::string music_;
  bool hasEnded_ = false;  // and the server was told so, once for each tap
  bool skips_ = false;     // once the step that is being stored has its answer
  Pending<LegendStartModel> model_;
};
