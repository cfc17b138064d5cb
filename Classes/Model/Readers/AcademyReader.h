#pragma once
#include "Data/Records/PlayerInstanceVo.h"

// Where a youth player is: the "sign" of his template, and of the card that is made from it.
namespace youthState {
inline constexpr int kInAcademy = 2, kInFirstTeam = 3, kRetired = 4;
}

// Reads the templates of the academy's players, which are used like rows of the player table.
//   readAcademy(list(data, "academyBaseData"));  // before the cards that are made from them

Ref<PlayerInstanceVo> readAcademyPlayer(const Json::Value& entry);
// Replaces the templates in the team state, and sets the number of players who have retired.
void readAcademy(const Json::Value& entries);

// Add and remove a youth player's skins ("12#15"), which the club only has while he belongs to the first team.
void ownAcademySkins(std::string_view skinIds, int playerId);
void disownAcademySkins(std::string_view skinIds, int playerId);
