#pragma once
#include "Util/Team/UserData.h"
#include "engine/base/whole.h"

// The steps of which the powers of the club's players are made.
namespace power {

Bond bondOf(const PlayerFetterItemVo* favour, const PlayerInstanceVo& player);  // none: no bond

// What the attributes of a player count, and what raises them.
struct Basis {
  Kinds<int> row{};
  UserData::Glory glory{};
  Kinds<int> skin{};  // percent
  Sublimation rise{};
};
Basis basisOf(UserData& club, const PlayerInstanceVo& player);  // as the player is
Basis plainBasisOf(UserData& club, const PlayerInstanceVo& player,
                   const Bond& bond);  // never an honour player; no glory

// Each attribute raised by its percentages: adds the exact values to the shares, and returns the sum of the whole ones.
int raise(const Kinds<int>& row, const Kinds<double>& percents, Kinds<double>& shares);
// What relations, club skills and kit bring to a player of the lineup. The card may be one that shows what a relation
// will bring; where he plays, the club's own says.
Kinds<double> relationPercents(UserData& club, const PlayerInstanceVo& shown);
// An honour player's growth counts as it is, beside his attributes; 0 for any other.
int honourGrowth(const PlayerInstanceVo& player, Kinds<double>& shares);
// In a lineup: with stadium, relations, club skills and kit.
int raiseInTeam(UserData& club, const PlayerInstanceVo& player, const Basis& basis, bool stadium,
                Kinds<double>& shares);

// Everything there is, with the coaches' share of a position that need not be the player's.
int fullPower(UserData& club, const PlayerInstanceVo& player, const Basis& basis, int position, int formationId,
              bool stadium, const UserData::SpiritPower& spirits);

struct Training {
  int points = 0, rate = 0;  // the rate is in 1/10000
};
Training trainingOf(const PlayerInstanceVo& player);

// Whole percents and 1/10000 as the factors that multiply a power, in single precision.
inline float percent(int value) { return static_cast<float>(value) / 100.0f; }
inline float more(int rate) { return static_cast<float>(rate) / 10000.0f + 1.0f; }
inline int whole(float value) { return toWhole(value); }

// How the club's lineup raises a player; the start values are those of one outside the eleven.
struct Stand {
  int suits = 100;   // percent: how well the place suits him
  int setBonus = 0;  // 1/10000
  UserData::PlaceBonus place{};
};
Stand standOf(UserData& club, const PlayerInstanceVo& player, int setBonus);  // in the club's own formation

// What the club's buildings bring to a starter, in an attribute or in all of them (kind 0).
int buildingBonus(UserData& club, const PlayerInstanceVo& player, int kind);

// What a player counts in the club. "own": his power alone; "spirits": the flat power of his fight spirits. It is cut
// to a whole number before the last factor, for one card as for all, so that every screen tells the same.
int powerInClub(const PlayerInstanceVo& player, int own, const Stand& stand, int spirits);

// What a player of another squad is worth where he stands: his own power, and what the user's buildings bring to that
// place. "wound": the percent that an injury leaves.
int placedPower(const PlayerInstanceVo& player, int own, int formationId, int bonus, const Training& training,
                int wound = 100);

}  // namespace power
