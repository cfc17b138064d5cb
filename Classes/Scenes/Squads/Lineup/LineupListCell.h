#pragma once
#include "Scenes/Squads/Lineup/LineupRows.h"
#include "Scenes/Squads/Lineup/SquadMode.h"

class Widget;

// Fills a row of "lineupListCell.json".
void showLineupCell(Widget& cell, const ConfigLineupListCell& row, const ConfigLineupListCell* selected,
                    const SquadMode& mode);
std::string bookingText(const PlayerInstanceVo& player);
