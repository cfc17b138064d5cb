#pragma once
#include "Scenes/Activities/Activity/ActivityHub.h"

// The hub of what there is to do each day, under the tags 1000 to 1013. "EveryDayLayer" with a tag turns to one.
class EveryDayLayer : public ActivityHub {
 public:
  static constexpr int kVoles = 1012, kTiles = 1013;  // both games only through openPage()

  explicit EveryDayLayer(int tag = 0);
  static std::span<const HubEntry> icons();
  static int freeStaminaCount();  // what the day before has left is void in the morning
};
