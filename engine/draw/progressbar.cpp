/*
 * Draws the share of a sprite that matches a percentage.
 */
#include "engine/draw/sprite.h"

ProgressBar::ProgressBar(Ref<Sprite> sprite) {
  setAnchor(0.5f, 0.5f);
  setSprite(std::move(sprite));
}

void ProgressBar::setSprite(Ref<Sprite> sprite) {
  sprite_ = std::move(sprite);
  if (sprite_) setSize(sprite_->size());
}

void ProgressBar::setPercent(float percent) { percent_ = std::clamp(percent, 0.0f, 100.0f); }

void ProgressBar::draw(Canvas& canvas) {
  if (!sprite_ || !(percent_ > 0)) return;
  const float missing = 1 - percent_ / 100;
  // With axes_ {1, 0} and 25 percent, shown is {0.25, 1}; a from_.x of 1 then starts the part at
  // 0.75, and 0 starts it at 0.
  const Vec shown{1 - axes_.x * missing, 1 - axes_.y * missing};
  Color tint = color();
  tint.a = static_cast<uint8_t>(drawnOpacity());
  sprite_->drawShare(canvas, {from_.x * (1 - shown.x), from_.y * (1 - shown.y), shown.x, shown.y}, tint);
}
