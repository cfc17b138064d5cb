#pragma once
#include "Base/Unfinished.h"
#include "Model/Leagues/Qualifying/QualifyingModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"

// Waits until the server has found an opponent.
class QualifyingMatchLayer : public ScreenPage, public Unfinished {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;
  bool backKey() override;  // works like "cancel", once that button is shown

 private:
  void updateTime();
  void requestPolling();
  void onPollingCb(QualifyingModel& model);
  void cancelBtnCb();
  void onCancelMatchCb(QualifyingModel& model);

  Widget *spinner_ = nullptr, *cancelButton_ = nullptr;
  PictureTextView* time_ = nullptr;
  int waited_ = 0, sincePoll_ = 0;  // seconds
  Pending<QualifyingModel> poll_, cancel_;
};
