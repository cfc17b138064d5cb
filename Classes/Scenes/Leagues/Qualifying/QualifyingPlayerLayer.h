#pragma once
#include "Base/Unfinished.h"
#include "Model/Leagues/Qualifying/QualifyingModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Leagues/Qualifying/PickBoard.h"
#include "Scenes/Leagues/Qualifying/QualifyingSquad.h"
#include "Util/Clock/SecondsLeft.h"

// Two clubs take turns to pick their elevens from one pool. The server keeps the picks and the clock.
class QualifyingPlayerLayer : public SubLayer, public Unfinished {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;
  void leftItemCb(Object*) override;  // asks whether to give up the match

 private:
  bool isMyTurn() const { return match_.getIsMyTurn() == 1; }
  int picksNow() const;  // number of players that the present side picks in this turn

  void updateVsInfo();
  void takeStep(const QualifyingPollingVo& match);
  void showMyPlayerPanel(const std::vector<int>& picked);
  void showRelationTipPop(Widget* row);
  void showTipPanel();
  void setTimeLab();
  void updateTime();

  // Returns whether the request has failed. If so, shows the reason, and closes the screen if the match is gone.
  bool failed(const QualifyingModel& model);
  bool pickIsOver(const QualifyingModel& model);
  void requestEnter();
  void enterCb(QualifyingModel& model);
  void requestPolling();
  void onPollingCb(QualifyingModel& model);
  void requestChoosePlayer(int playerA, int playerB);
  void choosePlayerCb(QualifyingModel& model);
  void requestEscape();
  void onEscapeCb(QualifyingModel& model);

  QualifyingPollingVo match_;
  QualifyingSquad squad_;
  SecondsLeft countdown_;
  int sincePoll_ = 0, tipSeconds_ = 0;
  bool hasFailed_ = false;  // the last poll has failed
  bool tipDone_ = false;    // the tip of this turn has been shown long enough
  bool chosen_ = false;     // the server has the picks of this turn

  Widget *root_ = nullptr, *tip_ = nullptr, *pickPanel_ = nullptr, *squadPanel_ = nullptr;
  Node* squadCards_ = nullptr;
  Ref<PickBoard> board_;
  Weak<Pop> escapePop_;
  Pending<QualifyingModel> request_, poll_;
};
