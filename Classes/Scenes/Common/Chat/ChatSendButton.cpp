/*
 * Puts a countdown label on the send button and lets leftSeconds_ control both: from 0 up the
 * label is visible and the button disabled, below 0 it is the reverse.
 */
#include "Scenes/Common/Chat/ChatSendButton.h"

#include "Scenes/Common/Chat/ChatKind.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

ChatSendButton::ChatSendButton(const Tap& send, bool locks) {
  constexpr const char* kLocked = "send000_4t.png";
  // A locked button gets no tap callback and has the same picture in each state.
  const bool locked = locks && user().teamInfo.getLevel() < kChatLevel;
  button_ = add(locked ? GmControl::createButton(kLocked, kLocked, kLocked)
                       : GmControl::createButton("send000_1t.png", "send000_2t.png", "send000_3t.png", send));
  button_->setName("send line");
  button_->setPosition(582, LayoutHelp::getInstance()->getMidLayoutBottom() + button_->height() / 2);
  timerLabel_ = add(make<Label>("", 30.0f, colors::red), button_->position());
  timerLabel_->setAnchor(0.5f, 0.5f);
  timerLabel_->setName("cool-down");
  timerLabel_->setVisible(false);
}

void ChatSendButton::startTimer() {
  constexpr int kCoolDown = 10;
  leftSeconds_ = kCoolDown;
  showTimer();
  schedule(&ChatSendButton::updateTimer, 1, kCoolDown + 1);  // one more, since "0s" is shown, too
}

void ChatSendButton::updateTimer() {
  --leftSeconds_;
  showTimer();
}

void ChatSendButton::showTimer() {
  // The countdown shows 10 at once and 0 after ten ticks. The eleventh tick gives -1, which
  // enables the button again.
  button_->setEnabled(leftSeconds_ < 0);
  timerLabel_->setVisible(leftSeconds_ >= 0);
  timerLabel_->setText(formatted("%ds", leftSeconds_));
}
