#pragma once
#include "Model/Matches/Tactical/TacticalStrongholdVo.h"

// Reads the stronghold from "bossInfo", and its value from "data" itself. Changes nothing if there is no "bossInfo".
void readStronghold(const Json::Value& data, TacticalStrongholdVo& stronghold);
