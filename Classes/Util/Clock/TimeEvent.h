#pragma once
#include "Data/Record.h"

// A countdown that runs on the server: a building, a coach's training. Seconds on the game clock.
struct TimeEvent : BaseObject {
  FIELD(std::string, Name)
  FIELD(long long, LeftTime)  // counted from CreateTime
  FIELD(long long, CreateTime)
  FIELD(long long, LastGetTime)
  FIELD(int, Status)
};
