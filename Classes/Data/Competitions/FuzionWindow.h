#pragma once
#include "Data/Records/TimeVo.h"

// When fuzion matches are played: only the times of day count.
struct FuzionWindow : BaseObject {
  TimeVo start, end;
};

// The windows of an answer's "timeList" in place of the old ones, by their place; without the list nothing changes.
void readFuzionTimes(const Json::Value& data, Dictionary<FuzionWindow>& windows);
