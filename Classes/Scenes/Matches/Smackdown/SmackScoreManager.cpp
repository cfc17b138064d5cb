/*
 * Queues short texts and shows them one after another at random places. update() starts the
 * display as soon as a text is waiting, then showMatchScore() takes one from the queue each second
 * until it finds the queue empty.
 */
#include "Scenes/Matches/Smackdown/SmackScoreManager.h"

#include <algorithm>
#include <cmath>

#include "Scenes/Matches/Smackdown/SmackdownStage.h"
#include "engine/base/clock.h"
#include "engine/draw/sprite.h"
#include "engine/scene/actions.h"

SmackdownScore::SmackdownScore(const std::string& text, float fontSize) {
  auto* ball = add(make<Sprite>("smack_ball.png"));
  label_ = add(make<Label>(text, fontSize, Color{21, 181, 36}), ball->width() / 2 + 1, 0);
  label_->setAnchor(0.5f, 0.5f);
  // Ball and label together are centred with a gap of 2. A ball of 20 and a label of 60 stand at
  // -31 and 11 and cover -41 to 41.
  ball->setX(-label_->width() / 2 - 1);
  setSize(label_->width() + ball->width() + 2, std::max(fontSize, ball->height()));
  setName("floating score");
}

void SmackScoreManager::startShowMatchScore() {
  showing_ = false;
  schedule(&SmackScoreManager::update);
}

void SmackScoreManager::stopShowMatchScore() {
  unscheduleAll();
  queue_.clear();
  removeAll();
}

void SmackScoreManager::update() {
  if (showing_ || queue_.empty()) return;
  showMatchScore();
  // Restarts the interval, so the next text comes a full second after this one.
  unschedule(&SmackScoreManager::showMatchScore);
  schedule(&SmackScoreManager::showMatchScore, 1);
}

void SmackScoreManager::showMatchScore() {
  constexpr int kAcross = 640, kHigh = 96;
  showing_ = !queue_.empty();
  if (!showing_) return;
  auto* item = add(make<SmackdownScore>(queue_.front(), 20.0f));
  queue_.pop_front();
  item->setColor(kSmackOrange);
  item->setAnchor(0, 0.5f);
  const auto x = static_cast<float>(randomNumber(kAcross) - kAcross / 2);
  const auto y = static_cast<float>(randomNumber(kHigh) - kHigh / 2);
  // Moves the text half its width towards the middle, away from the edge: at a width of 80, x =
  // 300 becomes 260 and -300 becomes -260.
  item->setPosition(std::trunc(x + (x >= 0 ? -item->width() : item->width()) / 2), y);
  item->setScale(0.2f);
  // A text lasts 1.4 s, so it overlaps the next one for a moment.
  item->run(act::sequence({act::scaleTo(0.1f, 1), act::delay(1.3f), act::removeSelf()}));
}
