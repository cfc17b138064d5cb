#pragma once
#include "Data/Records/PlayerInstanceVo.h"

// The players of the tactical campaign's teams, as all of its answers tell them.

// "place": in the list, from 1 on.
Ref<PlayerInstanceVo> readTacticalPlayer(const Json::Value& entry, int place);
void readTacticalPlayers(const Json::Value& entries, Dictionary<PlayerInstanceVo>& players);  // by player id
void readWounds(const Json::Value& entries, Dictionary<PlayerInstanceVo>& players);           // only how they are
