#pragma once
#include <vector>

#include "Data/Players/PlayerSkin.h"
#include "Data/Records/PlayerInstanceVo.h"

// The skins of a player, and what the club has of them.
namespace skins {

using List = std::vector<Ref<PlayerSkinVo>>;
enum Type { kOwnLook, kBought, kRemoulded, kReformed };

// His own look, with the id 0, comes first. The bonuses are those that the club has made of them.
List of(const PlayerInstanceVo& player);

// Youth players have their skins each for himself, all others share them.
bool isOwned(const PlayerInstanceVo& player, int skinId);
int fragments(const PlayerInstanceVo& player, int skinId);     // 0 of an owned skin
int markComposed(const PlayerInstanceVo& player, int skinId);  // answers how many fragments there were

// What a card of him shows in that skin, with the rating given.
PlayerInstanceVo dressed(const PlayerInstanceVo& player, int skinId, int rating);
PlayerInstanceVo dressedFromTable(int playerId, int skinId);  // at level 1

}  // namespace skins
