#pragma once
#include "Data/Records/DisplayRecords.h"
#include "engine/ui/rows.h"

class CardSmallItem;

// What the screens of the palace share.
namespace palace {

std::string qualityText(const PlayerInstanceVo& player);
inline std::string namePicture(int club) { return formatted("palace_name%d.png", club); }

// The small card in the widget "head" of a row, as wide as that widget.
CardSmallItem& showHead(Widget& row, const PlayerInstanceVo& player, bool showLevel);
void openOwnCard(const PlayerInstanceVo& player);

// Takes the place of a layout's list, which would hold all its rows at once.
RowList* rowsInPlaceOf(Widget& list, std::string_view layout, const RowList::Fill& fill);

}  // namespace palace
