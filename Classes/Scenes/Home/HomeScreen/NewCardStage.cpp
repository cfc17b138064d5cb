/*
 * Places cards on an ellipse and turns them like a carousel. The sign of a card's y is the shared
 * state: above 0 means the far half, otherwise the near half. After each move of the cards
 * adjustScaleAndZorder() has to run, because frontmost() relies on the z order that it sets.
 */
#include "Scenes/Home/HomeScreen/NewCardStage.h"

#include <algorithm>
#include <cmath>

#include "Control/TouchLevel.h"
#include "Util/Team/UserData.h"
#include "engine/base/clock.h"

void NewCardStage::setParams(float a, float b, std::vector<Ref<TapItem>> cards) {
  background_ = add(make<Sprite>("cardstagebkg.png"), 0, -10);
  a_ = a;
  b_ = b;
  cards_ = std::move(cards);
  spacing_ = cards_.empty() ? 0 : 4 * a_ / static_cast<float>(cards_.size());
  for (size_t i = 0; i < cards_.size(); ++i) {
    const float track = spacing_ * static_cast<float>(i);
    // A full turn measures 4 * a_ along x: from the middle to the right end, back through the far
    // half, and in again from the left end. With a_ = 200 and 8 cards, card 3 has track 300 and
    // stands in the far half at x = 100; card 7 has track 700 and stands in the near half at x =
    // -100.
    const bool behind = track > a_ && track <= 3 * a_;
    const float x = behind ? 2 * a_ - track : track > a_ ? track - 4 * a_ : track;
    add(cards_[i], Vec{x, behind ? getPositionY(x) : -getPositionY(x)});
  }
  takeTouches(touchlevel::kDrags, false);
  adjustScaleAndZorder();
  setSize(2 * a_, cards_.empty() ? 0 : cards_.back()->height());
}

void NewCardStage::onEnter() {
  Node::onEnter();
  if (const TapItem* front = frontmost()) snap(-front->position().x);
  updateSkin();
}

void NewCardStage::updateSkin() {
  const int skin = user().getNewSkinType();
  if (skin == skin_ || !background_) return;
  skin_ = skin;
  background_->load(skin == 3 ? "cardstagebkg3.png" : "cardstagebkg.png");
}

float NewCardStage::getPositionY(float x) const {
  return std::abs(x) > a_ || a_ <= 0 ? 0 : std::sqrt(b_ * b_ * (1 - x * x / (a_ * a_)));
}

// Of cards with equal z the later one in cards_ wins. Returns null without cards.
TapItem* NewCardStage::frontmost() const {
  TapItem* front = nullptr;
  for (const auto& card : cards_)
    if (!front || card->z() >= front->z()) front = card.get();
  return front;
}

// Moves the cards. The far half moves in the opposite direction. A card that passes an end continues in the other half.
void NewCardStage::adjustPosition(float deltaX) {
  for (const auto& card : cards_) {
    bool behind = card->position().y > 0;
    float x = card->position().x + (behind ? -deltaX : deltaX);
    if (std::abs(x) > a_) {
      // Folds the overshoot back: with a_ = 200, x = 210 becomes 190 in the other half.
      x = (x > 0 ? 2 : -2) * a_ - x;
      behind = !behind;
    }
    // At the ends the height is 0. The minimum keeps y above 0 there, so that the next call still
    // finds the card in the far half.
    card->setPosition(x, behind ? std::max(getPositionY(x), 0.001f) : -getPositionY(x));
  }
}

void NewCardStage::adjustScaleAndZorder() {
  for (const auto& card : cards_) {
    const float distance = std::abs(card->position().x), part = a_ > 0 ? distance / a_ : 0;
    const bool behind = card->position().y > 0;
    const int z = static_cast<int>(behind ? 100 + distance * 0.1f : 1000 - distance * 0.1f);
    // Both formulas give 0.4 at the ends, so a card changes halves without a jump in size.
    const float scale = behind ? 0.2f + 0.2f * part : 1 - 0.6f * part;
    card->setOpacity(static_cast<int>((1 - scale) * 255));
    card->setTouchPriority(1000 - z);
    card->setZ(z);
    card->setScale(scale);
  }
  const TapItem* front = frontmost();
  for (const auto& card : cards_) card->setTouchEnabled(card == front);
}

bool NewCardStage::touchBegan(const Touch& touch) {
  start_ = toOwn(touch.now);
  startTime_ = wallClock::milliseconds();
  // A touch outside the middle card never counts as a tap.
  moved_ = std::abs(start_.x) > 100 || std::abs(start_.y) > 150;
  snap(0);
  return std::abs(start_.x) <= width() / 2 && std::abs(start_.y) <= height() / 2;
}

void NewCardStage::touchMoved(const Touch& touch) {
  const Vec delta = toOwn(touch.now) - start_;
  if (std::hypot(delta.x, delta.y) <= 20) return;
  moved_ = true;
  adjustPosition(touch.now.x - touch.previous.x);
  adjustScaleAndZorder();
}

void NewCardStage::touchEnded(const Touch& touch) {
  const float deltaX = toOwn(touch.now).x - start_.x;
  const TapItem* front = frontmost();
  if (std::abs(deltaX) < 10 || !front) return;
  const float elapsed = static_cast<float>(std::max(1LL, wallClock::milliseconds() - startTime_)),
              speed = deltaX / elapsed * 5 * 11;
  // Rounds away from zero, so even a slow swipe goes on by one card: 60 in 100 ms gives speed 33,
  // which is 1 step at spacing_ 100. A front card already at x = 60 then still has 40 to go.
  const float steps = speed > 0 ? std::ceil(speed / spacing_) : std::floor(speed / spacing_);
  snap(steps * spacing_ - front->position().x);
}

void NewCardStage::snap(float deltaX) {
  remaining_ = deltaX;
  if (deltaX == 0)
    unschedule(&NewCardStage::step);
  else
    schedule(&NewCardStage::step, 1 / 60.0f);
}

void NewCardStage::step() {
  const float deltaX = remaining_ / 10;
  adjustPosition(deltaX);
  adjustScaleAndZorder();
  remaining_ -= deltaX;
  // Each step covers a tenth of the rest, which never reaches 0 by itself, so the glide ends below
  // 1.
  if (std::abs(remaining_) < 1) unschedule(&NewCardStage::step);
}
