#pragma once
#include "Data/Records/PlayerInstanceVo.h"

// Read the players of the tactical campaign's teams, which have the same form in all responses.

// "place": position in the list, from 1.
Ref<PlayerInstanceVo> readTacticalPlayer(const Json::Value& entry, int place);
void readTacticalPlayers(const Json::Value& entries, Dictionary<PlayerInstanceVo>& players);  // by player id
void readWounds(const Json::Value& entries, Dictionary<PlayerInstanceVo>& players);           // only their injuries
