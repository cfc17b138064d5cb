#pragma once
#include <string>
#include <vector>

struct PlayerInstanceVo;

// What keeps a player from being used up.

bool playsElsewhere(const PlayerInstanceVo& player);   // in the lineup of another competition, or lent out
bool isBusy(const PlayerInstanceVo& player);           // that, or in the club's lineup, or locked
std::string busyText(const PlayerInstanceVo& player);  // all his reasons
bool isOfAcademy(const PlayerInstanceVo& player);      // also in the first team; until he has retired from it
bool isEdible(const PlayerInstanceVo& player);         // neither that nor bound to an honour player

long long providedExpOf(const std::vector<long long>& materials);  // what these owned players give when used up
