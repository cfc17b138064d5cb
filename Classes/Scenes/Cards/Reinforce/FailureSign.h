#pragma once
#include "Scenes/Common/Pages/TouchCovers.h"

// Tells for a second that a promotion has failed, and takes every touch meanwhile.
class FailureSign : public TouchCover {
 public:
  FailureSign();
  void play();
  void onExit() override;

 private:
  void end();
  Sprite* sign_;
};
