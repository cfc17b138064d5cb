#pragma once
#include "Scenes/Squads/Lineup/LineupRows.h"

class Widget;

struct LineupCellLook {
  const Squad& squad;
  bool rents;   // who is lent, in place of the bookings
  bool wounds;  // in place of the condition
};

// Fills a row of "lineupListCell.json".
void showLineupCell(Widget& cell, const ConfigLineupListCell& row, const ConfigLineupListCell* selected,
                    const LineupCellLook& look);
std::string bookingText(const PlayerInstanceVo& player);
