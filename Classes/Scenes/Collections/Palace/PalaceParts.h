#pragma once
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "engine/ui/rows.h"

class CardSmallItem;

// Shared by the palace's screens.
namespace palace {

std::string qualityText(const PlayerInstanceVo& player);
inline std::string namePicture(int club) { return formatted("palace_name%d.png", club); }

// Shows the player as a small card in the row's widget "head", scaled to its width.
CardSmallItem& showHead(Widget& row, const PlayerInstanceVo& player, bool showLevel);
void openOwnCard(const PlayerInstanceVo& player);

// Replaces a layout's list, which would create all rows at once, by one that creates only the visible rows.
RowList* rowsInPlaceOf(Widget& list, std::string_view layout, const RowList::Fill& fill);

}  // namespace palace
