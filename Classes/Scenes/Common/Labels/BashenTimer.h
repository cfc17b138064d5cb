#pragma once
#include "Scenes/Common/Labels/CommonTimer.h"

// The days, hours, minutes and seconds that an activity still lasts. It goes on showing zero.
class BashenTimer : public CommonTimer {
 public:
  enum Mode { Activity = 0, Challenge = 1, Closing = 2, Plain = 100 };  // any other number: Activity
  void start(long long seconds, int mode = Activity);
};
