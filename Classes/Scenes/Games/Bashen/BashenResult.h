#pragma once
#include "Model/Games/Bashen/ActivityBashenModel.h"
#include "engine/ui/widgets.h"

// The result after the draws: the first club with its prizes, and the rank of the player's club. All of it is drawn
// below the widget's position.
class BashenResult : public Widget {
 public:
  BashenResult(ActivityBashenModel::Edition edition, const ActivityBashenModel& info);
};
