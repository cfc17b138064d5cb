#pragma once
#include "engine/ui/widgets.h"

// The server's time of day in small digits. It is called "clock".
class MatchClock : public PictureTextView {
 public:
  MatchClock();
  void onEnter() override;

 private:
  void showTime();
};
