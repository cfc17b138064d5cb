#pragma once
#include "Model/Games/Bashen/ActivityBashenModel.h"
#include "engine/ui/widgets.h"

// After the draws: who was first and what he wins, and the club's own rank. It hangs from its place.
class BashenResult : public Widget {
 public:
  BashenResult(ActivityBashenModel::Edition edition, const ActivityBashenModel& info);
};
