#pragma once
#include "Data/Campaigns/LegendStartData.h"
#include "Model/Start/Login/LegendStartModel.h"
#include "Scenes/Start/Login/LoginCommon.h"
#include "engine/ui/widgets.h"

class Armature;
class TyperLabel;

// The opening story of the user's club, step by step. The server stores the last step that was seen. At the end of the
// story the player is logged in again.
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
  bool hasEnded_ = false;  // the end was reported to the server; the next tap reports it again
  bool skips_ = false;     // the story ends after the response to the open request
  Pending<LegendStartModel> model_;
};
