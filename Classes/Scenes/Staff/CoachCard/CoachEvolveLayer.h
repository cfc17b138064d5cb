#pragma once
#include "Scenes/Staff/CoachCard/CoachStepLayer.h"

// The screen on which a coach gains a star.
class CoachEvolveLayer : public CoachStepLayer {
 public:
  explicit CoachEvolveLayer(int coachId) : firstId_(coachId) {}
  bool init() override;

 private:
  void showCost(const CoachInstanceVo& coach, const CoachInstanceVo* next) override;

  const int firstId_;
  Label *star_ = nullptr, *nextStar_ = nullptr, *shortage_ = nullptr, *cards_ = nullptr;
  Sprite* starArrow_ = nullptr;
};
