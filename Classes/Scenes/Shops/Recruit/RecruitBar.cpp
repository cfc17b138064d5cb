/*
 * Lets the fill run to its new share and, once the bar is full, the glow blink without end.
 */
#include "Scenes/Shops/Recruit/RecruitBar.h"

#include <algorithm>

#include "engine/scene/actions.h"

RecruitBar::RecruitBar(std::string_view track, std::string_view fill, std::string_view glow) {
  add(make<Sprite>(track));
  fill_ = add(make<ProgressBar>(make<Sprite>(fill)));
  glow_ = add(make<Sprite>(glow));
  glow_->setVisible(false);
}

void RecruitBar::show(int value, int most) {
  // 30 of 120 gives 0.25, so the fill runs to 25.
  const float part = most > 0 ? static_cast<float>(std::clamp(value, 0, most)) / static_cast<float>(most) : 0;
  const act::Any grow = act::progressTo(1, part * 100);
  // Otherwise the blinking of an earlier full bar would go on.
  glow_->stopActions();
  glow_->setVisible(false);
  fill_->stopActions();
  fill_->run(value < most ? grow : act::sequence({grow, act::call(this, &RecruitBar::blink)}));
}

void RecruitBar::blink() {
  glow_->run(act::forEver(act::sequence({act::delay(0.5f), act::show(), act::delay(0.5f), act::hide()})));
}
