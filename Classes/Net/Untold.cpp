#include "Net/Untold.h"

#include <algorithm>

#include "Base/Unfinished.h"
#include "Data/Names/Codes.h"
#include "engine/scene/node.h"

namespace {

std::vector<Untold*> all;

}  // namespace

Untold::Untold(const Ref<BaseModel>& question, Object* asker) : question_(question), asker_(asker), wasBusy_(isBusy()) {
  all.push_back(this);
  wait();
}

Untold::~Untold() { std::erase(all, this); }

void Untold::wait() {
  constexpr float kAfterRefusal = 10, kLongestPause = 60;
  if (question_->isRefused() && std::exchange(isRefused_, true)) return void(question_ = {});
  pause_ = std::min(2 * pause_, kLongestPause);
  left_ = question_->isRefused() ? kAfterRefusal : pause_;
}

bool Untold::isBusy() const {
  const auto* asker = as<Unfinished>(asker_.get());
  return asker && asker->isUndoneByAnswer();
}

// What is no node of its own belongs to one, and goes with it.
bool Untold::isHere() const {
  const auto* node = as<Node>(asker_.get());
  return question_ && asker_ && (!node || node->isOnStage()) && (wasBusy_ || !isBusy());
}

void Untold::onAnswer() {
  isOut_ = false;
  if (question_->getCode() != code::kSuccess) return wait();
  if (isBusy() && !wasBusy_) return;  // it is asked anew as soon as he is done
  const Ref<BaseModel> question = std::move(question_);
  tell(*question);
}

// A few at a time, so that there is room for what the player wants meanwhile.
void Untold::passTime(float seconds) {
  constexpr int kAtOnce = 5;
  for (Untold* one : all) {
    if (one->isOut_ || !one->isHere()) continue;
    one->left_ -= seconds;
    if (one->left_ <= 0 && HttpManager::getInstance()->waiting() < kAtOnce)
      one->isOut_ = one->question_->askAgain({one, &Untold::onAnswer});
  }
}

void Untold::askAtOnce() {
  for (Untold* one : all) one->left_ = 0;
}

void Untold::forget() {
  for (Untold* one : all) one->question_ = {};
}

bool Untold::isAny() {
  return std::ranges::any_of(all, [](const Untold* one) { return one->isHere() && !one->isRefused_; });
}
