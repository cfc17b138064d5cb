#include "Net/QuestionRetry.h"

#include <algorithm>
#include <map>

#include "Base/Page.h"
#include "Base/UiHooks.h"
#include "Base/Unfinished.h"
#include "Data/Names/Codes.h"
#include "engine/base/single.h"
#include "engine/scene/node.h"

namespace {

std::vector<QuestionRetry*> all;
bool isWaitingShown = false;

Object* askerOf(Object* asker) {
  const auto* requester = as<Requester>(asker);
  return requester ? requester->page() : asker;
}

bool canDeliver() { return QuestionRetry::Pause::count == 0 && HttpManager::getInstance()->openOrders() == 0; }

}  // namespace

struct QuestionRetry::Failing : Object {
  std::map<std::string, Misses> misses;  // by operation
  void purgeSelf() { misses.clear(); }
};

QuestionRetry::QuestionRetry(const Ref<BaseModel>& question, Object* asker)
    : question_(question), asker_(askerOf(asker)), wasBusy_(isBusy()), hadLoadingSign_(question->showsLoading()) {
  all.push_back(this);
  wait();
}

QuestionRetry::~QuestionRetry() { std::erase(all, this); }

void QuestionRetry::onAnswered(const std::string& operation) { single<Failing>()->misses.erase(operation); }

// What shuts a page counts for its later visits, too. But what never left the phone, as in a tunnel, tells nothing of
// the operation.
QuestionRetry::Misses& QuestionRetry::misses() {
  return hadLoadingSign_ && !question_->isUnsent() ? single<Failing>()->misses[question_->address()] : misses_;
}

void QuestionRetry::wait() {
  constexpr float kAfterRefusal = 10, kLongestPause = 60;
  constexpr int kMisses = 3;
  Misses& known = misses();
  if (std::exchange(known.responses, BaseModel::responseCount()) != BaseModel::responseCount()) ++known.times;
  const bool isOpen = question_->isRefused() || known.times >= kMisses;
  if (isOpen && std::exchange(isRefused_, true)) return void(question_ = {});
  pause_ = std::min(2 * pause_, kLongestPause);
  left_ = question_->isRefused() ? kAfterRefusal : pause_;
}

bool QuestionRetry::isBusy() const {
  const auto* asker = as<Unfinished>(asker_.get());
  return asker && asker->isUndoneByAnswer();
}

// What is no node of its own belongs to one, and goes with it.
bool QuestionRetry::isHere() const {
  const auto* node = as<Node>(asker_.get());
  return question_ && asker_ && (!node || node->isOnStage()) && (wasBusy_ || !isBusy());
}

bool QuestionRetry::isAwaited() const { return isOut_ && question_ && question_->isAwaited(); }

// Who is tired of waiting can leave, since the page can't be used anyway.
void QuestionRetry::showWaiting(bool isTouched) {
  const bool isShown = std::ranges::any_of(all, &QuestionRetry::isAwaited);
  if (isShown != std::exchange(isWaitingShown, isShown) || (isShown && isTouched)) ::ask(uiHooks.waiting, isShown);
}

// By a tap at once, unless it has just gone out. Later its connection may be dead, so that it is sent anew. But the
// server may also be slow: the second time it is awaited.
void QuestionRetry::ask(bool byTap) {
  constexpr float kResendAfter = 4, kNever = 1e9f;
  if (isOut_ && left_ > -resendAfter_) return question_->await();
  resendAfter_ = isOut_ ? kNever : kResendAfter;
  isOut_ = question_->askAgain({this, &QuestionRetry::onAnswer}, byTap);
  left_ = 0;
}

void QuestionRetry::onAnswer() {
  isOut_ = false;
  showWaiting();
  const bool isAnswered = question_->getCode() == code::kSuccess;
  if (!isAnswered && (!hadLoadingSign_ || isRefused_ || !question_->isRefused())) return wait();
  if ((isBusy() && !wasBusy_) || !canDeliver()) return;  // it is asked anew as soon as that is over
  const Ref<BaseModel> question = question_;
  isAnswered ? void(question_ = {}) : wait();
  const SilentRequests silent(!hadLoadingSign_);  // what the page asks next, it is promised, too
  deliver(*question);
}

// A few at a time, so that there is room for what the player wants meanwhile. As soon as anybody is answered, the
// network is back.
void QuestionRetry::passTime(float seconds) {
  constexpr int kAtOnce = 5;
  constexpr float kSoon = 1;
  showWaiting();
  for (QuestionRetry* one : all) {
    if (!one->isHere()) continue;
    one->left_ -= seconds;
    if (!one->isRefused_ && one->misses().responses != BaseModel::responseCount())
      one->left_ = std::min(one->left_, kSoon);
    if (!one->isOut_ && one->left_ <= 0 && canDeliver() && HttpManager::getInstance()->openRequests() < kAtOnce)
      one->ask(false);
  }
}

const Node* QuestionRetry::page() const {
  const auto* asker = as<Node>(asker_.get());
  const Node* page = asker;
  while (page && !as<PageOrPop>(page)) page = page->parent();
  return page ? page : asker;
}

bool QuestionRetry::mayTouch(const Node* node, const Node& front) {
  if (Pause::count > 0) return true;  // only what covers the page can be touched
  bool may = true;
  for (QuestionRetry* one : all) {
    const Node* page = one->page();
    if (!page || !one->isHere() || !page->isBelow(&front) || (node && !node->isBelow(page))) continue;
    if (one->isRefused_) {
      if (node && !as<Unfinished>(one->asker_.get())) one->question_ = {};
    } else if (one->hadLoadingSign_) {
      may = false;
      one->ask(true);
    }
  }
  if (!may) showWaiting(true);
  return may;
}

void QuestionRetry::askAtOnce() {
  for (QuestionRetry* one : all) one->left_ = 0;
}

void QuestionRetry::forget() {
  for (QuestionRetry* one : all) one->question_ = {};
}

bool QuestionRetry::isAny() {
  return std::ranges::any_of(all, [](const QuestionRetry* one) { return one->isHere() && !one->isRefused_; });
}
