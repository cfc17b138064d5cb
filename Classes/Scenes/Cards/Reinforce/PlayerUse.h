#pragma once
#include <string>
#include <vector>

struct PlayerInstanceVo;

// The reasons why a player can't be used up.

bool playsElsewhere(const PlayerInstanceVo& player);   // in the lineup of another competition, or lent out
bool isBusy(const PlayerInstanceVo& player);           // plays elsewhere, is in the club's lineup, or is locked
std::string busyText(const PlayerInstanceVo& player);  // all reasons why he is busy
// Returns whether the player is from the academy and has not retired. He may be in the first team by now.
bool isOfAcademy(const PlayerInstanceVo& player);
bool isEdible(const PlayerInstanceVo& player);  // neither from the academy nor bound to an honour player

long long providedExpOf(const std::vector<long long>& materials);  // what these owned players give when used up
