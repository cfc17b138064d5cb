#pragma once
#include <optional>
#include <string>
#include <utility>

struct PlayerInstanceVo;

// The value that the user has chosen for a property in a remould. Only skins have a second value.
struct RemouldChoice {
  int value = 0, value2 = 0;
  std::string name{}, name2{};
};

// Returns the two attributes that the club has chosen for a player's skin, or nothing unless both are chosen.
std::optional<std::pair<int, int>> skinChoiceOf(int playerId, int skinId);
// Stores the choice, which counts for all cards of the player. The power of his other cards is computed again.
void chooseSkinAttributes(const PlayerInstanceVo& card, int skinId, const RemouldChoice& choice);
