#include "Scenes/Home/HomeScreen/Refresher.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Given.h"
#include "Data/Names/Codes.h"
#include "Net/BaseModel.h"
#include "Scenes/Common/Pages/Unfinished.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Home/HomeScreen/Renewal.h"
#include "Util/Clock/SchedulerUtil.h"
#include "engine/base/mainthread.h"
#include "engine/scene/reentry.h"
#include "engine/scene/stage.h"

namespace {

constexpr float kTick = 0.1f, kDoubt = 10, kFirstPause = 4, kLongestPause = 60;
constexpr int kUnsent = -1;  // the server can't have heard it

// What is no node of its own belongs to one, and goes with it.
bool isHere(const Weak<Object>& asker) {
  const auto* node = as<Node>(asker.get());
  return asker && (!node || node->isOnStage());
}

void speakAgain() { Silently::now = Silently::repeats = false; }

}  // namespace

void Refresher::onEnter() {
  Node::onEnter();
  observe("screensOutdated", &Refresher::onOutdated);
  observe("syncFailed", &Refresher::onSyncFailed);
  observe("syncTime", &Refresher::onSync);
  observe("answerLost", &Refresher::onAnswerLost);
  given.tapped = {this, &Refresher::onTapped};
  given.answered = {this, &Refresher::onAnswered};
  every(kTick, &Refresher::update);
  day_ = serverDay();
  if (std::exchange(entersAgain_, false)) return;
  state_ = State::Told;  // it asks for everything by itself
  sinceEntry_ = kLongestPause;
}

// The graver reason counts.
void Refresher::expect(Reason reason, State next) {
  reason_ = state_ == State::Told ? reason : std::max(reason_, reason);
  state_ = next;
  left_ = next == State::Doubted ? kDoubt : pause_;
}

void Refresher::onOutdated() {
  isShown_ = true;
  expect(Reason::Gap, State::Due);
}

// The server may have done what was asked, so that a price or "free" is untrue now, also where just that is being
// asked. What no tap has sent only asks.
void Refresher::onAnswerLost(int byTap) {
  if (!byTap) return;
  oldChoices_ = choicesIn(*stage::running());
  pause_ = kFirstPause;
  expect(Reason::Loss, State::Due);
}

void Refresher::onSyncFailed() {
  isMissed_ = true;
  if (state_ == State::Told || state_ == State::Doubted) awaitServer(Reason::Gap);
}

void Refresher::onSync() {
  if (state_ != State::CutOff) return;
  askMoreSeldom();
  state_ = State::Due;
}

void Refresher::onAnswered(const Answered& answer) {
  const size_t number = std::hash<std::string_view>()(answer.address);
  const auto isSame = [=](const Question& question) { return question.number == number; };
  if (answer.code > 0 && !std::exchange(isReached_, true) && answer.isAwaited) onSync();
  if (!answer.isByTap) isCutOff_ = answer.code < 1;
  if (answer.code == code::kSuccess) return void(std::erase_if(questions_, isSame));
  if (!answer.isByTap && answer.isAwaited && isHere(answer.asker)) {
    std::erase_if(questions_, [&](const Question& question) {
      return isSame(question) && !isHere(question.asker) && (answer.code < 1 || question.state != Question::LastWord);
    });
    if (std::ranges::none_of(questions_, isSame)) questions_.push_back({answer.asker, number});
  }
  if (answer.code > 0) {
    if (state_ == State::Told && has(Question::New)) expect(Reason::Refusal, State::Doubted);
  } else if (answer.isAwaited) {
    isMissed_ = true;
    if (state_ != State::Told && state_ != State::Doubted) return;
    // Where one question alone stays without an answer, nothing is asked without end.
    if (answer.code != kUnsent && sinceEntry_ >= kLongestPause)
      expect(Reason::Gap, State::Due);
    else
      awaitServer(Reason::Gap);
  }
}

// What a new entry would end goes on, and nothing waits for it.
void Refresher::onTapped(std::string& why) {
  if (!isOnStage() || state_ == State::Told || state_ == State::Covered) return;
  const bool waits = (reason_ == Reason::Loss || isUntold()) && !isBegun(*stage::running(), oldChoices_);
  if (waits && isCutOff_) why = texts::network("netError");
  if (waits && why.empty()) why = "请重新确认";
  if (!waits || state_ == State::Asking || state_ == State::PopAsking) return;
  isShown_ = true;
  state_ = State::Due;
}

// Who leaves a tunnel is told soon. Where one question alone fails, nothing is asked without end.
void Refresher::askMoreSeldom() { pause_ = std::min(2 * pause_, kLongestPause); }

void Refresher::awaitServer(Reason reason) {
  if (sinceEntry_ >= kLongestPause) {
    pause_ = kFirstPause;
    isReached_ = false;
  }
  expect(reason, State::CutOff);
}

void Refresher::update() {
  sinceEntry_ += kTick;
  left_ -= kTick;
  std::erase_if(oldChoices_, [](const Weak<Object>& old) { return !old || !as<Choices>(old.get())->isUnfinished(); });
  switch (state_) {
    case State::Told:
      return;
    case State::Doubted:
      if (!isUntold()) state_ = State::Told;
      if (isUntold() && left_ <= 0) state_ = State::Due;
      return;
    case State::CutOff: {
      if (left_ > 0) return;
      if (std::exchange(isReached_, false)) askMoreSeldom();
      left_ = pause_;
      const Silently silently(true);
      return SchedulerUtil::getInstance()->askTime();
    }
    case State::Due:
      return enterAgain();
    case State::Asking:
    case State::PopAsking:
      return settle();
    case State::Covered:
      if (!popInFront(*stage::running())) state_ = State::Due;
  }
}

void Refresher::enterAgain() {
  const Scene& shown = *stage::running();
  if (!mayEnterAgain(shown, oldChoices_)) return;
  if (const long long day = std::exchange(day_, serverDay()); day != day_) closeOffers(shown);
  Pop* const pop = popInFront(shown);
  for (Question& question : questions_)
    if (const auto* asker = as<Node>(question.asker.get()); question.state == Question::New && isHere(question.asker) &&
                                                            (!pop || !asker || asker == pop || asker->isBelow(pop)))
      question.state = Question::AskedAgain;
  state_ = pop ? State::PopAsking : State::Asking;
  isReached_ = isMissed_ = false;
  sinceEntry_ = 0;
  const bool isShown = std::exchange(isShown_, false) || reason_ == Reason::Loss;
  (isShown ? Silently::repeats : Silently::now) = true;
  runOnMain([] { runOnMain(&speakAgain); });  // some pages ask in their first frame
  if (pop) return stage::enterAgain(*pop);
  entersAgain_ = true;
  stage::enterAgain();
}

void Refresher::settle() {
  if (HttpManager::getInstance()->awaited() > 0) return;
  if (isReached_)
    for (Question& question : questions_)
      if (question.state == Question::AskedAgain) question.state = Question::LastWord;
  if (isMissed_ && !isReached_) {
    awaitServer(Reason::Gap);
  } else if (state_ == State::PopAsking && (reason_ > Reason::Refusal || has(Question::New))) {
    state_ = State::Covered;
  } else if (isMissed_) {
    // A question that fails although the server answers others holds nothing up for long.
    if (pause_ > kFirstPause) reason_ = Reason::Gap;
    awaitServer(Reason::Gap);
  } else {
    state_ = State::Told;
    oldChoices_.clear();
    if (has(Question::New)) expect(Reason::Refusal, State::Doubted);
  }
}

bool Refresher::has(int state) const {
  return std::ranges::any_of(questions_, [=](const Question& q) { return q.state == state && isHere(q.asker); });
}
