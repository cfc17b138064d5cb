#pragma once
#include "engine/ui/widgets.h"

// Shows the server's time of day in small digits. The node's name is "clock".
class MatchClock : public PictureTextView {
 public:
  MatchClock();
  void onEnter() override;

 private:
  void showTime();
};
