#pragma once
#include <array>

#include "Scenes/Matches/Smackdown/SmackdownStage.h"
#include "engine/ui/widgets.h"

class PowerProgressBar;

// The player's points, and the three boxes that they open.
class SmackdownScorePanel : public ImageView {
 public:
  static constexpr int kFullBar = 50000;
  static int fillOf(int points);  // of kFullBar: each box's points end beneath it

  SmackdownScorePanel() : ImageView("smack_panel1.png") {}
  bool init() override;
  void onEnter() override;

  void showPoints(int points);
  void takeAwards(const Dictionary<SmackdownAwardVo>& awards);  // unless it has some
  // A poll does not tell of the boxes: they open by the points, and close when the event is over.
  void follow(const SmackdownStateVo& state, SmackdownStage stage);

 private:
  void showBoxes();
  void boxTapped(Widget* box);
  void onTaken(Object* id);

  std::vector<Ref<SmackdownAwardVo>> awards_;  // no more than boxes
  std::array<ImageView*, 3> boxes_{};
  PowerProgressBar* bar_ = nullptr;
};
