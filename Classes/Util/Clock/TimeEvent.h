#pragma once
#include "Data/Record.h"

// A countdown that runs on the server, such as a construction or a coach's training. Times are seconds on the game
// clock.
struct TimeEvent : BaseObject {
  FIELD(std::string, Name)
  FIELD(long long, LeftTime)  // from CreateTime to the end
  FIELD(long long, CreateTime)
  FIELD(long long, LastGetTime)
  FIELD(int, Status)
};
