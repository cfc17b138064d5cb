#include "Scenes/Home/HomeScreen/CardStage.h"

#include <cmath>

#include "engine/scene/actions.h"

namespace {

constexpr float kStep = 0.1f;  // seconds
constexpr int kTurn = 1;       // tag of the action that turns a card

}  // namespace

void CardStage::setParams(float halfWidth, float front, float back, std::vector<Ref<Node>> cards) {
  add(make<Sprite>("cardstagebkg.png"));
  halfWidth_ = halfWidth;
  cards_ = std::move(cards);
  if (front != back) frontY_ = front, backY_ = back;
  float height = 0;
  for (size_t i = 0; i < cards_.size(); ++i) {
    const float place = static_cast<float>(i) * 4 * halfWidth_ / static_cast<float>(cards_.size());
    const bool behind = place > halfWidth_ && place <= 3 * halfWidth_;
    const float x = behind ? 2 * halfWidth_ - place : place > halfWidth_ ? place - 4 * halfWidth_ : place;
    add(cards_[i], Vec{x, behind ? backY_ : frontY_});
    height = cards_[i]->height();
  }
  takeTouches();
  adjustScaleAndZorder();
  setSize(2 * halfWidth_, height);
}

bool CardStage::touchBegan(const Touch& touch) {
  const Vec place = toOwn(touch.now);
  return std::abs(place.x) <= width() / 2 && std::abs(place.y) <= height() / 2;
}

void CardStage::touchMoved(const Touch& touch) {
  adjustPosition(touch.now.x - touch.previous.x);
  adjustScaleAndZorder();
}

// Moves the cards. The front and the back row move in opposite directions. A card that passes an end continues in the
// other row.
void CardStage::adjustPosition(float deltaX) {
  for (const auto& card : cards_) {
    const bool front = isInFront(*card);
    const float x = card->position().x + (front ? deltaX : -deltaX);
    if (std::abs(x) > halfWidth_)
      card->setPosition((x > 0 ? 2 : -2) * halfWidth_ - x, front ? backY_ : frontY_);
    else
      card->setX(x);
  }
}

void CardStage::adjustScaleAndZorder() {
  for (const auto& card : cards_) {
    const float distance = std::abs(card->position().x);
    card->setZ(static_cast<int>(1000 - 0.1f * distance));
    card->setVisible(isInFront(*card) && distance <= halfWidth_);
    const bool facing = halfWidth_ <= 0 || 0.2f * distance / halfWidth_ < 0.02f;
    card->stopAction(kTurn);
    // The narrow cards seem to be turned aside by 60 degrees.
    card->run(facing ? act::scaleTo(kStep, 1) : act::scaleTo(kStep, 0.4f, 0.8f), kTurn);
  }
}

void CardStage::touchEnded(const Touch&) {
  const Node* nearest = nullptr;
  for (const auto& card : cards_) {
    card->stopActions();
    if (isInFront(*card) && (!nearest || std::abs(card->position().x) < std::abs(nearest->position().x)))
      nearest = card.get();
  }
  if (!nearest) return;
  const float deltaX = -nearest->position().x;
  for (const auto& card : cards_) card->run(act::moveBy(kStep, {isInFront(*card) ? deltaX : -deltaX, 0}));
  run(act::sequence({act::delay(kStep), act::call(this, &CardStage::adjustScaleAndZorder)}));
}
