#pragma once
#include "engine/scene/layer.h"

struct IpcMsg;

// The store channels that this build is not for. A build for one of them starts its login on the cover screen, and
// hands on the answer of its SDK there.
struct StoreChannel {
  enum Shows { Nothing, Loading, NoRow, NoButton, Button, Neither };  // while the login is open

  void (*start)();       // asks the app to open the login
  void (*switchUser)();  // and for another account, if the channel has that
  Shows shows;
  const char* refusal;               // first word of an answer that means "not logged in"
  int needed;                        // words that must not be empty
  void (*take)(const IpcMsg& told);  // into the team state
  bool asksRealName;                 // the channel is asked for the player's age before the game goes on
  Ref<Scene> (*exchange)();          // the scene that follows

  static const StoreChannel qihoo, qq, ysdk, huawei, xiaomi, baidu, oppo, vivo, meizu;
  bool accepts(const IpcMsg& told) const;
  void askOtherUser() const;
};
