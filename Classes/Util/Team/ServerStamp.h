#pragma once
#include "Util/Team/ServerState.h"

// Remembers whether data that a screen keeps is out of date. The screen calls note() when the response arrives. When it
// enters the stage again, it requests the data again if isOld().
class ServerStamp {
 public:
  static ServerStamp now() {
    ServerStamp stamp;
    stamp.note();
    return stamp;
  }
  bool isOld() const { return state_ != serverState(); }
  bool isNone() const { return state_ == 0; }  // whether nothing was loaded yet
  void note() { state_ = serverState(); }
  void doubt() { state_ = 0; }

 private:
  long long state_ = 0;
};
