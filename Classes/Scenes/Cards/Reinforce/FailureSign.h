#pragma once
#include "Scenes/Common/Pages/TouchCovers.h"

// Shows for a second that a promotion has failed, and blocks all touches meanwhile.
class FailureSign : public TouchCover {
 public:
  FailureSign();
  void play();
  void onExit() override;

 private:
  void end();
  Sprite* sign_;
};
