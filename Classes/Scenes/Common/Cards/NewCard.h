#pragma once
#include "Scenes/Common/Cards/DisplayRecords.h"

// Returns the card of a player whom the club does not own, as a new one would be: with the values of the table, and a
// rating from the attributes alone.
//   openScreen("NewCardInfoLayer", newCard(playerId));
Ref<ConfigCardItem> newCard(int playerId, int level = 1);

// Replaces the player's attributes with what the player would add as a new honour player.
void takeNewHonourAttributes(PlayerInstanceVo& player);
