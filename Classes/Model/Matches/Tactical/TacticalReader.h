#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Matches/Tactical/TacticalStrongholdVo.h"

// What the answers of the tactical campaign have in common.

// A player of a campaign team; "place": in the list, from 1 on.
Ref<PlayerInstanceVo> readTacticalPlayer(const Json::Value& entry, int place);
void readTacticalPlayers(const Json::Value& entries, Dictionary<PlayerInstanceVo>& players);  // by player id
void readWounds(const Json::Value& entries, Dictionary<PlayerInstanceVo>& players);           // only how they are
// "data" holds "bossInfo", and beside it what the stronghold is worth. Without one nothing is written.
void readStronghold(const Json::Value& data, TacticalStrongholdVo& stronghold);
