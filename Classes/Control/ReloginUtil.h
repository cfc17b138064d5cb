#pragma once
#include "engine/base/object.h"

// Ends the login from anywhere in the game, when a screen or the app asks for it by a notification.
class ReloginUtil : public Object {
 public:
  static ReloginUtil* getInstance();
  ReloginUtil();

  void logout();             // "gameLogout": to the choice of servers
  void touristBind();        // "touristBind": the same, to bind the guest's account there
  void relogin(Object* by);  // "backToLogin", "tecentReLogin": to the store channel's login
};
