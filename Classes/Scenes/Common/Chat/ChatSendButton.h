#pragma once
#include "Control/GmControl.h"

// The send button, in its place beside the input of a room.
class ChatSendButton : public Node {
 public:
  // "locks": below the chat's level it is a mere picture.
  explicit ChatSendButton(const Tap& send, bool locks = true);
  void startTimer();  // the cool-down after a message

 private:
  void updateTimer();
  void showTimer();

  ControlButton* button_;
  Label* timerLabel_;
  int leftSeconds_ = 0;
};
