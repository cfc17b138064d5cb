#pragma once
#include "Scenes/Common/Cards/DisplayRecords.h"

class ActivityTransferModel;

// Returns a rested copy of a player as another one, with that player's attributes. Its power is not computed yet.
Ref<PlayerInstanceVo> carriedOver(const PlayerInstanceVo& from, int toId);

// Returns the preview of an owned card as another player. The card's bond will move with it, so the power is computed
// with the bond of the current player.
Ref<PlayerInstanceVo> previewAs(const PlayerInstanceVo& owned, int toId);

// Turns an owned card into the other player, in all squads and lists. Its bond moves with it.
void becomeOther(PlayerInstanceVo& owned, const ActivityTransferModel& answer);

// Returns a player from the table, at level 1 and with his base rating.
Ref<ConfigCardItem> playerOfTable(int playerId);
