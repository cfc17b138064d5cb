#pragma once
#include "engine/scene/layer.h"

struct IpcMsg;

// The store channels that this build is not for. A build for one of them starts its login and hands on the answer of
// its SDK in place of UC's.
struct StoreChannel {
  const char* start;                 // method of the app that opens the login
  const char* switchUser;            // and one for another account; none: the start
  const char* refusal;               // first word of an answer that means "not logged in"
  int needed;                        // words that must not be empty
  void (*take)(const IpcMsg& told);  // into the team state
  bool asksRealName;                 // the channel is asked for the player's age before the game goes on
  Ref<Scene> (*exchange)();

  static const StoreChannel qihoo, qq, ysdk, huawei, xiaomi, baidu, oppo, vivo, meizu;
  // The scene that follows; none when the player is not logged in.
  Ref<Scene> answered(const IpcMsg& told) const;
};
