#pragma once

// The rules for minors and for players without a real name. Times of play are minutes.
namespace playTime {

inline constexpr float kGuestTotal = 60, kMinorDay = 90, kUnnamedTotal = 2880;
inline constexpr int kUnnamed = 0, kMinor = 2;  // of UserData::getRealNameStatus
inline constexpr int kAdultAge = 18;

// What keeps one of the game's own accounts out, by what the login has told of it.
enum class Stop { None, MinorsDay, MinorsTime, Guest, Unnamed };
Stop stopAtLogin();

bool mayMinorsPlay(long long seconds);  // Friday to Sunday, from eight to nine in the evening

}  // namespace playTime
