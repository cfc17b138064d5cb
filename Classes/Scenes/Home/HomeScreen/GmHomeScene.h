#pragma once
#include "Model/Start/Login/LoginModel.h"
#include "Net/Pending.h"
#include "engine/scene/layer.h"

class BottomMenuLayer;
class Refresher;

// The frame of the game after the login: background, main tabs and, on the home tab, the bottom menu. All later screens
// are shown inside it.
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
  Weak<BottomMenuLayer> menu_;  // may be null: on logout, the home tab is destroyed with its menu before this layer
  Pending<LoginModel> device_;
  std::string music_;  // the music that played when this scene last left the stage, for example for a match
};
