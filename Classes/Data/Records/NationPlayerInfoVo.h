#pragma once
#include "Data/Records/PlayerInstanceVo.h"

// A player whom his club has recommended for the nation's squad.
struct NationPlayerInfoVo : BaseObject {
  FIELD(int, IndexId)     // id by which the server knows him
  FIELD(int, PlayerType)  // the line for which he was recommended: 1, 2, 4 or 8
  FIELD(int, MyStatus)    // 1: recommended by the user
  FIELD(std::string, TeamName)
  FIELD(int, Sid)
  FIELD(int, ChannelId)
  PlayerInstanceVo playerInstanceVo;  // has a position if he is in the squad

  bool inSquad() const { return playerInstanceVo.getPosition() > 0; }
};
