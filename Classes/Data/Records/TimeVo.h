#pragma once
#include "Data/Record.h"

// The calendar fields of a clock value, in the phone's time zone.
struct TimeVo : BaseObject {
  FIELD(int, Year)
  FIELD(int, Month)  // 1 to 12
  FIELD(int, Day)
  FIELD(int, Hour)
  FIELD(int, Minute)
  FIELD(int, Second)
  FIELD(int, WeekDay)  // 1 Monday to 7 Sunday

  void readClock(std::string_view text);  // "12:30:05"; anything else changes nothing
};
