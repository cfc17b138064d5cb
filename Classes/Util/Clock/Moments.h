#pragma once
#include <string_view>

// Compares times such as "2019-05-01 10:00:00" with the game clock. A part that cannot be read counts as 0.
namespace Util {

bool checkTimeStatus(std::string_view text);  // whether the clock has reached this time; true for an empty text
int getDayCount(std::string_view text);       // number of days until this date; 1 if it is today

// Returns how many times the clock has passed this second of the day since "since", even if it has jumped.
long long timesReached(int secondOfDay, long long since);

}  // namespace Util
