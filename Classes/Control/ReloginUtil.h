#pragma once
#include "engine/base/object.h"

// Logs the player out when a screen or the app posts one of these notifications.
class ReloginUtil : public Object {
 public:
  static ReloginUtil* getInstance();
  ReloginUtil();

  void logout();       // "gameLogout": shows the choice of servers
  void touristBind();  // "touristBind": also shows the choice of servers, where the player can bind the guest's account
  void relogin(Object* by);  // "backToLogin", "tecentReLogin": shows the login of the store channel
};
