#pragma once
#include "Util/Team/ServerState.h"

// Of what a screen was told and keeps: it is noted in the answer, and when it is old the screen asks again.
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
