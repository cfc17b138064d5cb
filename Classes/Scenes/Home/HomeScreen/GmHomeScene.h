#pragma once
#include "Model/Start/Login/LoginModel.h"
#include "Net/Pending.h"
#include "engine/scene/layer.h"

class BottomMenuLayer;

// The frame of the game after the login: background, the main tabs and, on the home tab, the bottom menu. Every later
// screen is shown inside it.
class GmHomeScene : public Layer {
 public:
  static Ref<Scene> scene();
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  void initMainLayer();
  void menuVisible(int shown);
  void onAccountSwitchCb();
  void uploadDeviceCb(Object* message);
  void onUploadDeviceCb(LoginModel& model);
  void awaitRenewal();
  void renew();
  void onSyncFailed() { wasCutOff_ = true; }
  void onSync();
  void onAnswer(int code);
  void onAnswerLost();
  void onTapped(bool& waits);
  void settle();
  long long day_ = 0;           // of what is shown
  bool wasCutOff_ = false;      // from the server, since what is shown has asked
  bool isAnswerLost_ = false;   // and what is shown has not been told since
  bool isOutdated_ = false;     // the same, as far as taps wait for it
  bool isReached_ = false;      // the server, since then
  bool asksAnew_ = false;       // and waits for its answers
  bool isPopRenewed_ = false;   // the one that covers what waits for its own renewal
  bool isRenewed_ = false;      // it leaves the stage only to come back at once
  Weak<BottomMenuLayer> menu_;  // goes with the home tab, after a logout before this
  Pending<LoginModel> device_;
};
