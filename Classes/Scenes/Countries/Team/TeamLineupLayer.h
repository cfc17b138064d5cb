#pragma once
#include "Model/Countries/Team/TeamModel.h"
#include "Scenes/Countries/Shared/CupLineupView.h"

// The lineup with which the club plays for its team.
struct TeamLineupLayer : CupLineupView<TeamModel> {
  TeamLineupLayer() : CupLineupView(&TeamModel::lineup, &TeamModel::lineupSync) {}
};
