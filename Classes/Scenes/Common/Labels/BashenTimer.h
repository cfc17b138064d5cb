#pragma once
#include "Scenes/Common/Labels/CommonTimer.h"

// Counts down to the end of an activity in days, hours, minutes and seconds, and shows zeros at the end.
class BashenTimer : public CommonTimer {
 public:
  // The text around the time. Any other number means Activity.
  enum Mode { Activity = 0, Challenge = 1, Closing = 2, Plain = 100 };
  void start(long long seconds, int mode = Activity);
};
