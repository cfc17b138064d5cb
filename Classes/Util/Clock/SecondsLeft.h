#pragma once
#include "Util/Clock/SchedulerUtil.h"

// A countdown on the game's clock. Nobody counts it down, so it is right after the background, too; after 0 it goes on
// below it.
//   left_ = model.getRemainingTime();
//   if (left_ >= 0) label_->setText(clockText(left_));
class SecondsLeft {
 public:
  SecondsLeft(long long seconds = 0) : end_(serverNow() + seconds) {}
  operator int() const { return static_cast<int>(end_ - serverNow()); }

 private:
  long long end_;
};
