/*
 * Declares a page whose four phase buttons follow the statuses from its latest response.
 */
#pragma once
#include "Model/Countries/Stars/StarsMainModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The main page of the stars league.
class StarsLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  // Tags of the buttons in the layout.
  enum Phase { Finals = 100, Preparation = 101, Cheering = 102, Legend = 103 };
  void infoCb(StarsMainModel& model);
  void updateMainPanel(const StarsMainModel& model);
  void showPhase(Phase phase, const std::string& time, int status);

  void mainBtnTouchCallback(Widget* button);
  void openPreparation();
  void openCheering();
  void lineupCallback();
  void storeCallback();

  Pending<StarsMainModel> request_;
  Widget* root_ = nullptr;
  // All are 0 until the first response, which matches no phase status: a tap on the preparation
  // would then open its screen, one on cheering only show a tip.
  int ladderStatus_ = 0, matchStatus_ = 0, ladderTeamStatus_ = 0, cheerStatus_ = 0;
};
