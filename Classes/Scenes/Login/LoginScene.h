/*
 * Declares the screen for choosing a server, built on LoginCommon. The current server is held by
 * value, while the nodes are plain pointers that start as null and own nothing.
 */
#pragma once
#include "Control/GmControl.h"
#include "Data/ServerListVo.h"
#include "Scenes/Login/LoginCommon.h"

// Declaring the name is enough, as the class holds only a pointer to it.
class UserProtoItem;

// The choice of the game server, and the button into the game.
class LoginScene : public LoginCommon {
 public:
  static Ref<Scene> scene();
  bool init() override;
  void onEnter() override;

 private:
  void addVersion();
  void addFilingLines();
  void addButtons();
  void refreshServer();
  void showServer();
  void notificationCallback(Object* number);
  void onAgreeProCb(Object* agreed);
  void doLaterLogin();
  void handleBind();
  void EnterMenuCallback();
  void agreeCallback();
  bool isWithinLimit();
  void updatePerSecond();
  void ServerMenuCallback();
  void ipcBtnCallback();

  ServerListVo currentServer_;
  ControlButton* serverButton_ = nullptr;
  Label *serverLabel_ = nullptr, *newServerTitle_ = nullptr, *newServerName_ = nullptr;
  Sprite* flag_ = nullptr;
  UserProtoItem* agreement_ = nullptr;
  bool clockRuns_ = false;
};
