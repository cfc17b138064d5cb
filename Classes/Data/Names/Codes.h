#pragma once

// The answer codes that every request can get (BaseModel::getCode). Those of one feature are named in its model.
namespace code {

inline constexpr int kSuccess = 200;

// Too little of something. The last three can be bought at once, on the terms that come with the answer.
inline constexpr int kNoDiamonds = 302;
inline constexpr int kNoCoins = 305;
inline constexpr int kNoStamina = 303;
inline constexpr int kNoEnergy = 304;
inline constexpr int kNoItems = 306;

// The server explains why it gives nothing now; the user has to acknowledge it.
inline constexpr int kExplained = 4127;
inline constexpr int kExplainedToo = 4128;

inline constexpr int kVipTooLow = 4094;
inline constexpr int kRechargeFirst = 9998;

}  // namespace code
