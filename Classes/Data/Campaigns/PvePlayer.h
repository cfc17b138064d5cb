#pragma once
#include "Data/Records/PlayerBattleVo.h"
#include "Data/Table.h"

// The lineups of the computer's teams.
class PvePlayer : public Reader<PvePlayer> {
 public:
  // Reads formation, players, stars and levels from the lineup, and the rest of the cards' data from the player table.
  void getPvePlayers(int lineupId, PlayerBattleVo& battle);
};
