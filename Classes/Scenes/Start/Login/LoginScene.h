#pragma once
#include "Control/GmControl.h"
#include "Data/Records/ServerListVo.h"
#include "Model/Start/Login/RegisterModel.h"
#include "Scenes/Start/Login/LoginCommon.h"

class UserProtoItem;

// The screen on which the player chooses the game server and enters the game.
class LoginScene : public LoginCommon {
 public:
  enum Type { OwnAccounts, KnownAccount };  // OwnAccounts: for builds without a store, with buttons for the account
  static Ref<Scene> scene();
  static Ref<Scene> scene(Type type);
  explicit LoginScene(Type type = KnownAccount) : type_(type) {}
  bool init() override;
  void onEnter() override;

  void resetCallback();  // returns to the buttons for the account
  void autoLogin();      // logs in with the last account
  void switchCallback();
  void showRealNamePop(int type);  // 1: asks a guest to bind his account, 2: asks for the real name

 private:
  void addVersion();
  void addFilingLines();
  void initLayoutAgain();
  void initLayoutDefault();
  void addServerButton(float y, Vec flag);
  void refreshServer();
  void showServer();
  void saveServer();
  void onAccRegCb(RegisterModel& model);
  void notificationCallback(int number);
  void onAgreeProCb(Object* agreed);
  void doLaterLogin();
  void handleBind();
  void EnterMenuCallback();
  void agreeCallback();
  bool hasToWait();
  void updatePerSecond();
  void ServerMenuCallback();
  void ipcBtnCallback();

  Type type_;
  ServerListVo currentServer_;
  Node* buttons_ = nullptr;
  ControlButton* serverButton_ = nullptr;
  Label *serverLabel_ = nullptr, *newServerTitle_ = nullptr, *newServerName_ = nullptr;
  Sprite* flag_ = nullptr;
  UserProtoItem* agreement_ = nullptr;
  Pending<RegisterModel> account_;
};
