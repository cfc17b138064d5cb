#pragma once
#include "Model/Clans/Contention/SocietyStadiumModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// Base of the map and of a stadium: the head with stage and countdown, and the polling that keeps both screens current.
// Answers may come while the screen is off stage; the timers that they start wait for its return.
class ContentionPage : public SubLayer {
 public:
  void onExit() override;

 protected:
  Widget* addHead();
  Widget* addBelowTop(std::string_view layout, float depth);

  // Of every good answer: shows the stage and begins the countdown anew.
  void showState(const ContentionStateVo& state);
  int stage() const { return state_.stage(); }
  static std::string attacksLeft(const ContentionStateVo& state);

  void startTimer();
  void startPolling();  // anew, after each answer: a poll that is out may not know what that one has told
  bool isPolling() const { return polling_.waiting(); }
  virtual void sendPoll() = 0;  // through polling_, to onGetPollingInfoCb
  virtual void showPolled(const SocietyStadiumModel& model) = 0;
  void onGetPollingInfoCb(SocietyStadiumModel& model);

  Pending<SocietyStadiumModel> request_, polling_;

 private:
  void updateTimer();
  void updateTimeLabel(long long seconds);
  void getPollingInfo();
  void guizeBtnTouchEvent();

  Widget* head_ = nullptr;
  ContentionStateVo state_;
  long long finishTime_ = 0;  // of the window, on the server's clock
};
