#pragma once
#include "Scenes/Activities/Activity/ActivityHub.h"

// The hub of the daily activities, which have the tags 1000 to 1013. The notification "EveryDayLayer" opens the panel
// with a tag.
class EveryDayLayer : public ActivityHub {
 public:
  static constexpr int kVoles = 1012, kTiles = 1013;  // games without an icon; only openPage() opens them

  explicit EveryDayLayer(int tag = 0);
  static std::span<const HubEntry> icons();
  static int freeStaminaCount();  // before noon the number is set to 0, since it is from the day before
};
