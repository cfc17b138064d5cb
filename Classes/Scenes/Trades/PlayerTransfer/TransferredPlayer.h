#pragma once
#include "Data/Records/DisplayRecords.h"

class ActivityTransferModel;

// What a player would be as another, fresh and at that other's attributes; the power is yet to be computed.
Ref<PlayerInstanceVo> carriedOver(const PlayerInstanceVo& from, int toId);

// The preview of an owned card: its bond goes with it, so his power is that with the present player's.
Ref<PlayerInstanceVo> previewAs(const PlayerInstanceVo& owned, int toId);

// The owned card is the other player now, in all squads and lists; the bonds have gone with it.
void becomeOther(PlayerInstanceVo& owned, const ActivityTransferModel& answer);

// A player of the table, at level 1 and with his base rating.
Ref<ConfigCardItem> playerOfTable(int playerId);
