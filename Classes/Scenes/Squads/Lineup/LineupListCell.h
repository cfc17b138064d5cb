#pragma once
#include "Scenes/Squads/Lineup/LineupRows.h"
#include "Scenes/Squads/Lineup/SquadMode.h"

class Widget;

// Fills a row of "lineupListCell.json".
void showLineupCell(Widget& cell, const ConfigLineupListCell& row, const ConfigLineupListCell* selected,
                    const SquadMode& mode);
// For rows of other lists with widgets of the same names. The first fills level, name, grade, stamina, condition and
// rating; the second fills the stars, or the lender's name in their place.
void showPlayerState(Widget& cell, const PlayerInstanceVo& player, int rating);
void showPlayerStars(Widget& cell, const PlayerInstanceVo& player, const std::string& lender);

std::string bookingText(const PlayerInstanceVo& player);
