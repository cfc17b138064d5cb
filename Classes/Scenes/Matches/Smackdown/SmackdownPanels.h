#pragma once
#include "Scenes/Matches/Smackdown/SmackdownStage.h"
#include "engine/ui/widgets.h"

// The lower half of the screen during a stage: the three cheers and their prices.
class SmackdownMatchPanel : public Widget {
 public:
  bool init() override;
  void show(const SmackdownStateVo& state, SmackdownStage stage);  // hidden if no stage is running
  void showCost(bool free);
  void showWait(int seconds);  // seconds until a cheer is free
  Call<int> onCheer;

 private:
  void cheerTapped(Widget* button) { onCheer(button->tag()); }
};

// The lower half of the screen before and after the event.
class SmackdownResultPanel : public Widget {
 public:
  void show(const SmackdownStateVo& state, SmackdownStage stage);

 private:
  void addOutcome(const std::string& tip, const char* picture);
  void addNames(const SmackdownStateVo& state);
};
