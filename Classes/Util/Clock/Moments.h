#pragma once
#include <string_view>

// Moments such as "2019-05-01 10:00:00", seen from the game clock; what cannot be read stays 0.
namespace Util {

bool checkTimeStatus(std::string_view text);  // the clock has reached it; an empty text: always
int getDayCount(std::string_view text);       // days until it; today and tomorrow are 1

// How often this second of the day has come since then, whether the clock has ticked or leapt.
long long timesReached(int secondOfDay, long long since);

}  // namespace Util
