#pragma once
#include <string>
#include <vector>

#include "Data/Players/CommonHonorJackpot.h"
#include "Data/Records/PlayerInstanceVo.h"

// What the pools of honour players hold.
namespace jackpot {

using Rows = Dictionary<HorRecruiPlayerVo>;  // by player id
using Players = std::vector<Ref<PlayerInstanceVo>>;

Rows all();
Players honourPlayers(const Rows& rows);  // those of both pools

// Returns what the preview of a pool lists: the honour players of both pools, those of the user's own club first, then
// by club and id, the highest first. For the ordinary pool its material cards follow.
Players preview(const Rows& rows, int pool, int ownClub);
// Returns the players who can be wished for from one kind of club: the wished one first, then by id, the highest first.
Players candidates(const Players& players, int clubKind, int ownClub, int wished);
// Returns the card that shows a result of a draw, or null for an unknown type.
Ref<PlayerInstanceVo> drawn(const HorRecruiPlayerVo& result);
inline bool isPlayer(const HorRecruiPlayerVo& row) { return row.getPlayerType() == 1; }
inline bool isMaterial(const HorRecruiPlayerVo& row) { return row.getPlayerType() == 2; }

}  // namespace jackpot
