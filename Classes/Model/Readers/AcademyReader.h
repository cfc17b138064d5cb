#pragma once
#include "Data/Records/PlayerInstanceVo.h"

// The templates of youth-academy players, which stand in for rows of the player table.
//   readAcademy(list(data, "academyBaseData"));  // before the cards that are made from them

Ref<PlayerInstanceVo> readAcademyPlayer(const Json::Value& entry);
// Into team state, in place of the old ones, with the number of those who have retired.
void readAcademy(const Json::Value& entries);
