#pragma once
#include "Model/Clans/Clan/ClanStandings.h"
#include "engine/ui/widgets.h"

// Returns how full the bar is, from 0 to 100: the stages span its middle four fifths. Without two different stages it
// is empty.
double scoreBarFill(int score, const Dictionary<ClanStageVo>& stages);

// Shows the clan's score on a bar, beside the stages.
void showScoreBoard(Widget& board, int score, const Dictionary<ClanStageVo>& stages);
