#pragma once
#include "Model/Matches/Smackdown/SmackdownModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Matches/Smackdown/SmackdownRankPop.h"
#include "Scenes/Matches/Smackdown/SmackdownStage.h"
#include "Util/Clock/SecondsLeft.h"
#include "Util/Team/ServerStamp.h"

class SmackScoreManager;
class SmackdownChat;
class SmackdownMatchModel;
class SmackdownMatchPanel;
class SmackdownResultPanel;
class SmackdownScorePanel;

// The event in which all users support a visiting club against the legends.
class SmackdownLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  void addHeader();
  void addPanels();
  void addFoot();

  void onSmackdownInfo(SmackdownModel& model);
  void getPollingData();
  void onGetPollingData(SmackdownModel& model);
  void startPolling();
  void take(const SmackdownModel& answer);
  void redraw();
  void showGoals();
  void showStanding();

  void startTimer();
  void updateTimer();
  void showTimeLeft();
  void startFreeTimer();
  void updateFreeTimer();
  void updateFreeTime();
  void showFree();

  void cheer(int number);
  void onZhuweiCb(SmackdownMatchModel& model);
  void askRank(Control* button);
  void onRank(SmackdownModel& model);
  void openAwards();
  void openRules();

  SmackdownStateVo state_;
  SmackdownStage stage_;
  long long finishTime_ = 0;  // end of the phase, in server time
  SecondsLeft freeIn_;        // seconds until a cheer is free
  ServerStamp loadedState_;   // when this state was loaded
  bool isMatchFree_ = false;
  bool isStageTimeRefresh_ = false, isFreeTimeRefresh_ = false;  // whether the end of this countdown loads the state
  SmackdownRankPop::Type requestedRank_ = SmackdownRankPop::Current;

  TextView *time_ = nullptr, *score_ = nullptr, *rank_ = nullptr;
  PictureTextView* goals_ = nullptr;
  ImageView* visitor_ = nullptr;
  ControlButton *currentRank_ = nullptr, *lastRank_ = nullptr;
  SmackdownChat* chat_ = nullptr;
  SmackdownScorePanel* scorePanel_ = nullptr;
  SmackdownMatchPanel* matchPanel_ = nullptr;
  SmackdownResultPanel* resultPanel_ = nullptr;
  SmackScoreManager* feed_ = nullptr;
  Pending<SmackdownModel> request_, polling_;
};
