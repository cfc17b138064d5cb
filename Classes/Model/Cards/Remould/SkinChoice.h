#pragma once
#include <optional>
#include <string>
#include <utility>

struct PlayerInstanceVo;

// What a remould is asked to make of a property. Only skins have a second value.
struct RemouldChoice {
  int value = 0, value2 = 0;
  std::string name{}, name2{};
};

// The two attributes that the club has chosen for a player's skin; none unless it has chosen both.
std::optional<std::pair<int, int>> skinChoiceOf(int playerId, int skinId);
// The choice holds for all cards of the player: the others get their power anew.
void chooseSkinAttributes(const PlayerInstanceVo& card, int skinId, const RemouldChoice& choice);
