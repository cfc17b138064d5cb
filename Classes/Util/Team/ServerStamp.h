#pragma once
#include "Util/Team/ServerState.h"

// Tells whether what a screen keeps is old. The screen notes it in the answer, and asks again on entering when it is
// old.
class ServerStamp {
 public:
  static ServerStamp now() {
    ServerStamp stamp;
    stamp.note();
    return stamp;
  }
  bool isOld() const { return state_ != serverState(); }
  bool isNone() const { return state_ == 0; }  // nobody has told it yet
  void note() { state_ = serverState(); }
  void doubt() { state_ = 0; }

 private:
  long long state_ = 0;
};
