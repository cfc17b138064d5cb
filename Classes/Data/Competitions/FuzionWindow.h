#pragma once
#include "Data/Records/TimeVo.h"

// A time at which fuzion matches are played. Only the times of day count.
struct FuzionWindow : BaseObject {
  TimeVo start, end;
};

// Replaces the windows by those in the response's "timeList", by index. Without that list nothing changes.
void readFuzionTimes(const Json::Value& data, Dictionary<FuzionWindow>& windows);
