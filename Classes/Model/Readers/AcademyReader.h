#pragma once
#include "Data/Records/PlayerInstanceVo.h"

// The templates of youth-academy players, which stand in for rows of the player table.
//   readAcademy(list(data, "academyBaseData"));  // before the cards that are made from them

Ref<PlayerInstanceVo> readAcademyPlayer(const Json::Value& entry);
// Into team state, in place of the old ones, with the number of those who have retired.
void readAcademy(const Json::Value& entries);

// A youth player's skins ("12#15") are the club's only while he belongs to the first team.
void ownAcademySkins(std::string_view skinIds, int playerId);
void disownAcademySkins(std::string_view skinIds, int playerId);
