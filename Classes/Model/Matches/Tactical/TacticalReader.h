#pragma once
#include "Model/Matches/Tactical/TacticalStrongholdVo.h"

// "data" holds "bossInfo", and beside it what the stronghold is worth. Without one nothing is written.
void readStronghold(const Json::Value& data, TacticalStrongholdVo& stronghold);
