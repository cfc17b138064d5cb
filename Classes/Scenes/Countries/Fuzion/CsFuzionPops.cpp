/*
 * Both pops build their text in init, start a timer in onEnter and tell the rest of the program
 * about their end by posting a notification. One steps through numbered messages every three
 * seconds, the other changes a number once a second.
 */
#include "Scenes/Countries/Fuzion/CsFuzionPops.h"

#include "Base/Texts.h"

bool CsFuzionEntryPop::init() {
  if (!setUpBoard(1)) return false;
  message_ = addText(texts::cseurocup("entryPop1"), 30, 320, 148, 600);
  message_->setName("message");
  return true;
}

void CsFuzionEntryPop::onEnter() {
  PipeiPop::onEnter();
  schedule(&CsFuzionEntryPop::updateTimer, 3);
}

void CsFuzionEntryPop::updateTimer() {
  constexpr int kMessages = 6;
  // step_ starts at 1, the message that init has already shown, so five ticks bring up messages 2
  // to 6 and the sixth ends the timer.
  if (++step_ <= kMessages) return message_->setText(texts::cseurocup(formatted("entryPop%d", step_)));
  unschedule(&CsFuzionEntryPop::updateTimer);
  notifications::post("CsFuzionEntryPop");
}

bool CsFuzionMatchPop::init() {
  if (!setUpBoard(0)) return false;
  constexpr int kPlaying = 22, kBeforeWaiting = 8;  // numbers of text keys
  // Waiting to Final give the keys 9 to 12, for example Second gives 8 + 3 = 11.
  const int key = stage_ == Playing ? kPlaying : kBeforeWaiting + stage_;
  addText(texts::cseurocup(formatted("fuzionMatch%d", key)), 20, 320, 255, 600);
  number_ = addNumber();
  number_->setText(std::to_string(seconds_));
  return true;
}

void CsFuzionMatchPop::onEnter() {
  PipeiPop::onEnter();
  scheduleUntilExit(1, &CsFuzionMatchPop::updateTimer);
}

void CsFuzionMatchPop::countUp() {
  constexpr int kLast = 30;
  number_->setText(std::to_string(++seconds_));
  if (seconds_ < kLast) return;
  unschedule(&CsFuzionMatchPop::updateTimer);
  notifications::post("CsFuzionMatchLayerWait");
}

void CsFuzionMatchPop::updateTimer() {
  if (stage_ == Playing) return countUp();
  if (--seconds_ >= 0) return number_->setText(std::to_string(seconds_));
  // close() may drop the last other reference, so this one keeps the object alive until the
  // notification is posted.
  const Ref<CsFuzionMatchPop> held(this);
  close();
  notifications::post("CsFuzionMatchPop");
}
