#pragma once

// Rules that limit the play time of minors and of players without a verified name. Play times are in minutes.
namespace playTime {

inline constexpr float kGuestTotal = 60, kMinorDay = 90, kUnnamedTotal = 2880;
inline constexpr int kUnnamed = 0, kMinor = 2;  // values of UserData::getRealNameStatus()
inline constexpr int kAdultAge = 18;

// Why one of the game's own accounts may not play, according to the response to the login.
enum class Stop { None, MinorsDay, MinorsTime, Guest, Unnamed };
Stop stopAtLogin();

bool mayMinorsPlay(long long seconds);  // from Friday to Sunday, between 20:00 and 21:00

}  // namespace playTime
