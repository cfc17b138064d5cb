#pragma once
#include "Data/Records/PlayerInstanceVo.h"

// Where a youth player stands: the "sign" of his template, and of the card that is made from it.
namespace youthState {
inline constexpr int kInAcademy = 2, kInFirstTeam = 3, kRetired = 4;
}

// The templates of youth-academy players, which stand in for rows of the player table.
//   readAcademy(list(data, "academyBaseData"));  // before the cards that are made from them

Ref<PlayerInstanceVo> readAcademyPlayer(const Json::Value& entry);
// Into team state, in place of the old ones, with the number of those who have retired.
void readAcademy(const Json::Value& entries);

// A youth player's skins ("12#15") are the club's only while he belongs to the first team.
void ownAcademySkins(std::string_view skinIds, int playerId);
void disownAcademySkins(std::string_view skinIds, int playerId);
