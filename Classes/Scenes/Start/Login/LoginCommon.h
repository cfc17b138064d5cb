#pragma once
#include "Control/BaseLayer.h"
#include "Model/Start/Login/LoginModel.h"
#include "Net/Pending.h"
#include "Util/Phone/App.h"

// Base of the screens that end in the login at the game server. What comes next depends on how far the player is: the
// opening story, the choice of a club, the making of the team, or the home screen.
class LoginCommon : public BaseLayer {
 public:
  void onEnter() override;
  void loginGame();
  static void setTencentGameStard() { app::tencentYSDKGameStard(); }

 protected:
  static void renewSession();  // returns to the store's login for a new session

 private:
  void onAccountSwitchCb();
  void onLoginGameCb(LoginModel& model);
  static bool mayPlay();
  void showNext(const LoginModel& model);
  void showStory(const LoginModel& model);
  static void enterGame(const LoginModel& model);
  void getDeviceId();
  void onGetDeviceCb(Object* message);
  void onSendDeviceCb(LoginModel& model);
  static void jumpToGameScene();

  Pending<LoginModel> login_, device_;
};
