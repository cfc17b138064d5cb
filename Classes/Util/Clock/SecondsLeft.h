#pragma once
#include "Util/Clock/SchedulerUtil.h"

// A countdown on the game clock. It needs no timer, and stays correct during a pause in the background. After 0 it
// becomes negative.
//   left_ = model.getRemainingTime();
//   if (left_ >= 0) label_->setText(clockText(left_));
class SecondsLeft {
 public:
  SecondsLeft(long long seconds = 0) : end_(serverNow() + seconds) {}
  operator int() const { return static_cast<int>(end_ - serverNow()); }

 private:
  long long end_;
};
