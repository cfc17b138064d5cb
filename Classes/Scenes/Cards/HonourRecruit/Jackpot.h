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
Players honourPlayers(const Rows& rows);  // of either pool

// The own club's first, then by club and id, the highest first; material cards last.
Players preview(const Rows& rows, int pool, int ownClub);
// Who can be wished for a kind of club: the wished one first, then by id, the highest first.
Players candidates(const Players& players, int clubKind, int ownClub, int wished);
// The card that shows a result of a draw; none for an unknown type.
Ref<PlayerInstanceVo> drawn(const HorRecruiPlayerVo& result);
inline bool isPlayer(const HorRecruiPlayerVo& row) { return row.getPlayerType() == 1; }
inline bool isMaterial(const HorRecruiPlayerVo& row) { return row.getPlayerType() == 2; }

}  // namespace jackpot
