#pragma once
#include <array>

#include "Scenes/Matches/Smackdown/SmackdownStage.h"
#include "engine/ui/widgets.h"

class PowerProgressBar;

// The user's points, and the three boxes that they open.
class SmackdownScorePanel : public ImageView {
 public:
  static constexpr int kFullBar = 50000;
  static int fillOf(int points);  // filled part of kFullBar: the bar reaches a box exactly when its points are reached

  SmackdownScorePanel() : ImageView("smack_panel1.png") {}
  bool init() override;
  void onEnter() override;

  void showPoints(int points);
  void takeAwards(const Dictionary<SmackdownAwardVo>& awards);  // does nothing if there are awards already
  // Polls don't have the state of the boxes. So the boxes open when their points are reached, and close when the event
  // is over.
  void follow(const SmackdownStateVo& state, SmackdownStage stage);

 private:
  void showBoxes();
  void boxTapped(Widget* box);
  void onTaken(Object* id);

  std::vector<Ref<SmackdownAwardVo>> awards_;  // at most one for each box
  std::array<ImageView*, 3> boxes_{};
  PowerProgressBar* bar_ = nullptr;
};
