#pragma once
#include "Base/Unfinished.h"
#include "Model/Leagues/Qualifying/QualifyingModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class Pop;
class QualifyingPvpModel;
class QualifyingPitch;
class TacticsPage;

// Shown between the pick and the match: the player arranges places, formation and tactics against the clock. Each
// change is saved at once. The match begins when both clubs are ready or the time is up.
class QualifyingLineupLayer : public SubLayer, public Unfinished {
 public:
  // null: the screen loads the match
  explicit QualifyingLineupLayer(const Ref<QualifyingPollingVo>& match = {}) : match_(match) {}
  bool init() override;
  void onEnter() override;
  void onExit() override;
  void leftItemCb(Object*) override;  // turns to the tactics or back

 private:
  void initLineup();
  void showMode();
  void toggleFormations();
  void leaveTactics();
  void waitForOpponent();
  void updateTime();

  void enterCb(QualifyingModel& model);
  void requestSaveLineup() { saveLineup(true); }
  void saveLineup(bool byHand);
  void saveLineupCb(QualifyingModel& model);
  void onPollingCb(QualifyingModel& model);
  void requestStartMatch();
  void startMatchCb(QualifyingPvpModel& match);
  bool givesUp();
  void laterEnterResutLayer();

  Ref<QualifyingPollingVo> match_;
  Ref<QualifyingInfoVo> result_;  // set once the match is played
  int countdown_ = 0, sincePoll_ = 0, lateFailures_ = 0;
  bool showsFormations_ = false, showsTactics_ = false, unsaved_ = false, starting_ = false;

  QualifyingPitch* pitch_ = nullptr;
  BitmapLabel* title_ = nullptr;
  BottomPanel* bar_ = nullptr;
  TacticsPage* tactics_ = nullptr;
  Weak<Pop> question_;  // asks about an unsaved tactic
  Node* blocker_ = nullptr;
  Node *startButton_ = nullptr, *formationButton_ = nullptr, *relationButton_ = nullptr;
  Pending<QualifyingModel> request_, poll_;
};
