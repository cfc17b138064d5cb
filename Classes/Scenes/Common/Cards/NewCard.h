#pragma once
#include "Data/Records/DisplayRecords.h"

// The card of a player whom the club does not own, as he would come: out of the table, rated by his attributes alone.
//   openScreen("NewCardInfoLayer", newCard(playerId));
Ref<ConfigCardItem> newCard(int playerId, int level = 1);

// Leaves only what the player would add as a new honour player: those have no attributes of their own.
void takeNewHonourAttributes(PlayerInstanceVo& player);
