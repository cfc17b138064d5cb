#pragma once
#include "Data/Records/PlayerBattleVo.h"
#include "Data/Table.h"

// The lineups of the computer's teams.
class PvePlayer : public Reader<PvePlayer> {
 public:
  // Formation, player, star and level come from the lineup, what a card shows from the player table.
  void getPvePlayers(int lineupId, PlayerBattleVo& battle);
};
