#pragma once
#include "Model/Start/Login/LoginModel.h"
#include "Net/Pending.h"
#include "engine/scene/layer.h"

class BottomMenuLayer;
class Refresher;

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
  Refresher* refresher_ = nullptr;
  Weak<BottomMenuLayer> menu_;  // goes with the home tab, after a logout before this
  Pending<LoginModel> device_;
  std::string music_;  // before the match
};
