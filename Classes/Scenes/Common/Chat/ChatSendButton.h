#pragma once
#include "Control/GmControl.h"

// The send button beside the input of a chat room. It sets its own position.
class ChatSendButton : public Node {
 public:
  // "locks": below the team level for the chat, the button does nothing.
  explicit ChatSendButton(const Tap& send, bool locks = true);
  void startTimer();  // disables the button for some seconds after a message

 private:
  void updateTimer();
  void showTimer();

  ControlButton* button_;
  Label* timerLabel_;
  int leftSeconds_ = 0;
};
