#pragma once
#include "Model/Clans/Contention/SocietyStadiumModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// Base of the screens for the map and for one stadium: the header with stage and countdown, and regular polls that keep
// both up to date. Responses may come while the screen is off stage; timers that they start wait until it returns.
class ContentionPage : public SubLayer {
 public:
  void onExit() override;

 protected:
  Widget* addHeader();
  Widget* addBelowTop(std::string_view layout, float depth);

  // Has to be called for every successful response. Shows the stage and restarts the countdown.
  void showState(const ContentionStateVo& state);
  int stage() const { return state_.stage(); }
  static std::string attacksLeft(const ContentionStateVo& state);

  void startTimer();
  // Restarts the polls after a response, and drops an open poll, which may be older than that response.
  void startPolling();
  bool isPolling() const { return polling_.waiting(); }
  virtual void sendPoll() = 0;  // sends the poll through polling_, with onGetPollingInfoCb as its callback
  virtual void showPolled(const SocietyStadiumModel& model) = 0;
  void onGetPollingInfoCb(SocietyStadiumModel& model);

  Pending<SocietyStadiumModel> request_, polling_;

 private:
  void updateTimer();
  void updateTimeLabel(long long seconds);
  void getPollingInfo();
  void guizeBtnTouchEvent();

  Widget* header_ = nullptr;
  ContentionStateVo state_;
  long long finishTime_ = 0;  // end of the present stage, in server time
};
