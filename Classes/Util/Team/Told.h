#pragma once
#include "Util/Team/ServerState.h"

// How old it is what a screen was told and keeps. It is noted in the answer; the screen asks again when it is old.
class Told {
 public:
  bool isOld() const { return state_ != serverState(); }
  void note() { state_ = serverState(); }
  void doubt() { state_ = 0; }

 private:
  long long state_ = 0;
};
