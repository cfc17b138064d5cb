#pragma once
#include "engine/scene/layer.h"

struct IpcMsg;

// The logins of store channels that this build doesn't use. A build for one of them passes its entry to
// QihooCoverScene::login(), and the result of its SDK to onGetUserInfo().
struct StoreChannel {
  enum Shows { Nothing, Loading, NoRow, NoButton, Button, Neither };  // what the screen shows while the login is open

  void (*start)();       // opens the login in the app
  void (*switchUser)();  // lets the user change the account; null if the channel can't
  Shows shows;
  const char* refusal;                  // first value of a result that means "not logged in"
  int needed;                           // number of first values that must not be empty
  void (*take)(const IpcMsg& message);  // stores the result in UserData
  bool asksRealName;                    // the channel is asked for the player's age before the game goes on
  Ref<Scene> (*exchange)();             // the scene that follows

  static const StoreChannel qihoo, qq, ysdk, huawei, xiaomi, baidu, oppo, vivo, meizu;
  bool accepts(const IpcMsg& message) const;
  void askOtherUser() const;
};
