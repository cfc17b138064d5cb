#pragma once
#include "Scenes/Activities/Activity/ActivityHub.h"

// The activity centre: all time-limited activities, under the tags 1000 to 1079. "activitylayer" with a tag turns to
// one.
class ActivityLayer : public ActivityHub {
 public:
  explicit ActivityLayer(int tag = 0);
  static std::span<const HubEntry> icons();
  void onEnter() override;

 private:
  void takeSwitches(const ActivityModel& model) override;
};
