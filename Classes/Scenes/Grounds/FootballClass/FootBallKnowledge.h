#pragma once
#include "Scenes/Common/Pages/SubLayer.h"

class TipItem;

// The choice between the two books of lessons.
class FootBallKnowledge : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void panelCallback(Control* button);
  TipItem* tip_ = nullptr;
};
