/*
 * Builds the background, layout and countdown that the draws have in common. setUp() must run
 * first, since root_ and countdown_ are null until then.
 */
#include "Scenes/Festivals/Anniversary/CelebrationPanel.h"

#include "Scenes/Common/Labels/CommonTimer.h"
#include "engine/ui/layout.h"

void CelebrationPanel::setUp(std::string_view layout, float depth, float foot) {
  constexpr float kHidden = 70, kOverStrip = 2;
  addStandingGround("fyg_bg.jpg");
  auto* glow = add(make<Sprite>("fyg_bg_ani.png"), Vec{width() / 2, top() + kOverStrip}, -1);
  // Cuts off the uppermost 70 of the picture.
  glow->setPart({0, kHidden, 640, glow->height() - kHidden});
  glow->setAnchor(0.5f, 1);
  area_ = addFitting(depth, foot);
  root_ = area_->add(loadLayout(layout), width() / 2, depth);
  root_->setAnchor(0.5f, 1);
  // Takes its height from the description label, so both stand on one line.
  countdown_ = addLeftTimer(*root_, {0, root_->get("lab_time_desc")->position().y});
}

void CelebrationPanel::showTimeLeft(int seconds) { showCountdown(*root_->get("lab_time_desc"), *countdown_, seconds); }

// Also true at exactly 0 seconds.
bool CelebrationPanel::isOver() const { return countdown_->leftTime() <= 0; }
