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
  std::map<std::string, Misses> misses;  // by the address of the request
  void purgeSelf() { misses.clear(); }
};

QuestionRetry::QuestionRetry(const Ref<BaseModel>& question, Object* asker)
    : question_(question), asker_(askerOf(asker)), wasBusy_(isBusy()), hadLoadingSign_(question->showsLoading()) {
  all.push_back(this);
  wait();
}

QuestionRetry::~QuestionRetry() { std::erase(all, this); }

void QuestionRetry::onAnswered(const std::string& operation) { single<Failing>()->misses.erase(operation); }

// Failures of questions that block a page are counted per command, so that earlier visits to the page count as well. A
// request that never left the phone does not show that its command fails, so it is only counted in this object.
QuestionRetry::Misses& QuestionRetry::misses() {
  return hadLoadingSign_ && !question_->isUnsent() ? single<Failing>()->misses[question_->address()] : misses_;
}

void QuestionRetry::wait() {
  constexpr float kAfterRefusal = 10, kLongestPause = 60;
  constexpr int kMisses = 3;
  Misses& known = misses();
  if (std::exchange(known.responses, BaseModel::responseCount()) != BaseModel::responseCount()) ++known.times;
  const bool countsAsRefused = question_->isRefused() || known.times >= kMisses;
  if (countsAsRefused && std::exchange(isLastAttempt_, true)) return void(question_ = {});
  pause_ = std::min(2 * pause_, kLongestPause);
  secondsLeft_ = question_->isRefused() ? kAfterRefusal : pause_;
}

bool QuestionRetry::isBusy() const {
  const auto* asker = as<Unfinished>(asker_.get());
  return asker && asker->isUndoneByAnswer();
}

// Returns whether the page is on stage and can take a response. If the question was not sent by a node, the page counts
// as on stage: it destroys the sender when it is destroyed itself.
bool QuestionRetry::isHere() const {
  const auto* node = as<Node>(asker_.get());
  return question_ && asker_ && (!node || node->isOnStage()) && (wasBusy_ || !isBusy());
}

bool QuestionRetry::isAwaited() const { return isOut_ && question_ && question_->isAwaited(); }

// Shows or hides a loading sign that lets touches through, so that the player can leave the blocked page.
void QuestionRetry::showWaiting(bool isTouched) {
  const bool isShown = std::ranges::any_of(all, &QuestionRetry::isAwaited);
  if (isShown != std::exchange(isWaitingShown, isShown) || (isShown && isTouched)) ::ask(uiHooks.waiting, isShown);
}

// Sends the question again, unless an attempt is open. After four seconds the connection of that attempt may be dead,
// so a tap then sends the question anyway, but only once: the server may just be slow.
void QuestionRetry::ask(bool byTap) {
  constexpr float kResendAfter = 4, kNever = 1e9f;
  if (isOut_ && secondsLeft_ > -resendAfter_) return question_->await();
  resendAfter_ = isOut_ ? kNever : kResendAfter;
  isOut_ = question_->askAgain({this, &QuestionRetry::onAnswer}, byTap);
  secondsLeft_ = 0;
}

// Hands a success to the page, and ends the repetition. Most failures only lead to the next attempt. If the question
// had shown the loading sign, the first refusal is handed to the page, too, so that it can show the reason.
void QuestionRetry::onAnswer() {
  isOut_ = false;
  showWaiting();
  const bool isAnswered = question_->getCode() == code::kSuccess;
  if (!isAnswered && (!hadLoadingSign_ || isLastAttempt_ || !question_->isRefused())) return wait();
  // If the page can't take the response now, the response is dropped, and the question is sent again later.
  if ((isBusy() && !wasBusy_) || !canDeliver()) return;
  const Ref<BaseModel> question = question_;
  isAnswered ? void(question_ = {}) : wait();
  // Requests that the callback sends show the loading sign only if this question did.
  const SilentRequests silent(!hadLoadingSign_);
  deliver(*question);
}

// Sends nothing while five requests are open, so that slots stay free for the player. Any response shows that the
// network works again: the next attempt then follows within a second.
void QuestionRetry::passTime(float seconds) {
  constexpr int kAtOnce = 5;
  constexpr float kSoon = 1;
  showWaiting();
  for (QuestionRetry* one : all) {
    if (!one->isHere()) continue;
    one->secondsLeft_ -= seconds;
    if (!one->isLastAttempt_ && one->misses().responses != BaseModel::responseCount())
      one->secondsLeft_ = std::min(one->secondsLeft_, kSoon);
    if (!one->isOut_ && one->secondsLeft_ <= 0 && canDeliver() && HttpManager::getInstance()->openRequests() < kAtOnce)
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
  if (Pause::count > 0) return true;  // an animation's cover takes the touches anyway
  bool may = true;
  for (QuestionRetry* one : all) {
    const Node* page = one->page();
    if (!page || !one->isHere() || !page->isBelow(&front) || (node && !node->isBelow(page))) continue;
    if (one->isLastAttempt_) {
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
  for (QuestionRetry* one : all) one->secondsLeft_ = 0;
}

void QuestionRetry::forget() {
  for (QuestionRetry* one : all) one->question_ = {};
}

bool QuestionRetry::isAny() {
  return std::ranges::any_of(all, [](const QuestionRetry* one) { return one->isHere() && !one->isLastAttempt_; });
}

bool QuestionRetry::blocksAPage() {
  return std::ranges::any_of(
      all, [](const QuestionRetry* one) { return one->isHere() && !one->isLastAttempt_ && one->hadLoadingSign_; });
}
