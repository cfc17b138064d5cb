#pragma once
#include "Scenes/Matches/Smackdown/SmackdownStage.h"
#include "engine/ui/widgets.h"

// The lower half of the screen while a stage runs: the three cheers and what they cost.
class SmackdownMatchPanel : public Widget {
 public:
  bool init() override;
  void show(const SmackdownStateVo& state, SmackdownStage stage);  // hidden while none runs
  void showCost(bool free);
  void showWait(int seconds);  // until a cheer is free
  Call<int> onCheer;

 private:
  void cheerTapped(Widget* button) { onCheer(button->tag()); }
};

// The same place before and after the event.
class SmackdownResultPanel : public Widget {
 public:
  void show(const SmackdownStateVo& state, SmackdownStage stage);

 private:
  void addOutcome(const std::string& tip, const char* picture);
  void addNames(const SmackdownStateVo& state);
};
