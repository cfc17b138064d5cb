#pragma once

// The response codes that any request can get (BaseModel::getCode). Codes of a single feature are named in its model.
namespace code {

inline constexpr int kSuccess = 200;

// The club has too little of something. With the last three codes, the response offers to sell what is missing.
inline constexpr int kNoDiamonds = 302;
inline constexpr int kNoCoins = 305;
inline constexpr int kNoStamina = 303;
inline constexpr int kNoEnergy = 304;
inline constexpr int kNoItems = 306;

// The response explains why the server gives nothing now. The user has to confirm the message.
inline constexpr int kExplained = 4127;
inline constexpr int kExplainedToo = 4128;

inline constexpr int kVipTooLow = 4094;
inline constexpr int kRechargeFirst = 9998;

}  // namespace code
