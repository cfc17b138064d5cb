#pragma once
#include "Base/Texts.h"
#include "Scenes/Common/Pages/SubLayer.h"

// What the honour store and its exchange share: the background, the club's score and two buttons on the back bar.
class HonourScorePage : public SubLayer {
 public:
  void updateMyScore(int score);

 protected:
  void setUp(const Ref<ControlButton>& middle, const Ref<Node>& right);
  int score() const { return score_; }

 private:
  int score_ = 0;
  Label* scoreLabel_ = nullptr;
};
