#pragma once
#include "Data/Records/TimeVo.h"

// When fuztion matches are played: only the times of day count.
struct FuztionWindow : BaseObject {
  TimeVo start, end;
};

// The windows of an answer's "timeList" in place of the old ones, by their place; without the list nothing changes.
void readFuztionTimes(const Json::Value& data, Dictionary<FuztionWindow>& windows);
