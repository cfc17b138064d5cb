#pragma once
#include "Util/Team/UserData.h"
#include "engine/base/whole.h"

// The steps that compute the powers of the club's players.
namespace power {

Bond bondOf(const PlayerFetterItemVo* favour, const PlayerInstanceVo& player);  // null: no bond

// The attributes that make up a player's power, and what raises them.
struct Basis {
  Kinds<int> row{};
  UserData::Glory glory{};
  Kinds<int> skin{};  // percent
  Sublimation rise{};
};
Basis basisOf(UserData& club, const PlayerInstanceVo& player);  // with everything that the player has now
Basis plainBasisOf(UserData& club, const PlayerInstanceVo& player,
                   const Bond& bond);  // as an ordinary player, without glory

// Raises each attribute by its percentage. Adds the exact values to "shares", and returns the sum of the values cut to
// whole numbers.
int raise(const Kinds<int>& row, const Kinds<double>& percents, Kinds<double>& shares);
// Returns the percentages that relations, club skills and kit add for a player of the lineup. "shown" may be a copy
// that shows a future relation. The player's position is that of the club's own card.
Kinds<double> relationPercents(UserData& club, const PlayerInstanceVo& shown);
// Returns the growth of an honour player, which nothing raises; 0 for any other player.
int honourGrowth(const PlayerInstanceVo& player, Kinds<double>& shares);
// Does the same as raise(), with all percentages that a player gets in the lineup, such as those of relations and kit.
// "stadium": also includes that of the stadium.
int raiseInTeam(UserData& club, const PlayerInstanceVo& player, const Basis& basis, bool stadium,
                Kinds<double>& shares);

// Returns the power with all bonuses. The coaches' share is that of "position", which may differ from the player's own.
int fullPower(UserData& club, const PlayerInstanceVo& player, const Basis& basis, int position, int formationId,
              bool stadium, const UserData::SpiritPower& spirits);

// What a player's training adds to his whole power.
struct Training {
  int points = 0, rate = 0;  // the rate is in 1/10000
};
Training trainingOf(const PlayerInstanceVo& player);

// Whole percents and 1/10000 as the factors that multiply a power, in single precision.
inline float percent(int value) { return static_cast<float>(value) / 100.0f; }
inline float more(int rate) { return static_cast<float>(rate) / 10000.0f + 1.0f; }
inline int whole(float value) { return toWhole(value); }

// How the club's lineup raises a player. The initial values are those of a player outside the eleven.
struct Stand {
  int suits = 100;   // percent: how well the position suits him
  int setBonus = 0;  // 1/10000
  UserData::PlaceBonus place{};
};
Stand standOf(UserData& club, const PlayerInstanceVo& player, int setBonus);  // in the club's own formation

// Returns what the club's buildings add to a starter, for one attribute or for all of them (kind 0).
int buildingBonus(UserData& club, const PlayerInstanceVo& player, int kind);

// Returns the power of a player in the club. "own": his power alone; "spirits": the flat power of his fight spirits. It
// is cut to a whole number before the last factor, so that all screens show the same value.
int powerInClub(const PlayerInstanceVo& player, int own, const Stand& stand, int spirits);

// Returns the power of a player of another squad at his position: his own power, with the bonus of the user's buildings
// for that position. "wound": the percent that an injury leaves.
int placedPower(const PlayerInstanceVo& player, int own, int formationId, int bonus, const Training& training,
                int wound = 100);

}  // namespace power
