#pragma once
#include <vector>

#include "Data/Players/PlayerSkin.h"
#include "Data/Records/PlayerInstanceVo.h"

// The skins of a player, and which of them the club owns.
namespace skins {

using List = std::vector<Ref<PlayerSkinVo>>;
enum Type { kOwnLook, kBought, kRemoulded, kReformed };

// Returns the player's own look first, with the id 0, then his skins. Bonuses that the club has changed by a remould
// have their changed values.
List of(const PlayerInstanceVo& player);

// A youth player's skins are owned for him alone. Other skins are owned for all cards of a player.
bool isOwned(const PlayerInstanceVo& player, int skinId);
int fragments(const PlayerInstanceVo& player, int skinId);     // 0 if the skin is owned
int markComposed(const PlayerInstanceVo& player, int skinId);  // returns the number of fragments that there were

// Returns the data for a card that shows the player in that skin, with this rating.
PlayerInstanceVo dressed(const PlayerInstanceVo& player, int skinId, int rating);
PlayerInstanceVo dressedFromTable(int playerId, int skinId);  // a card of level 1

}  // namespace skins
