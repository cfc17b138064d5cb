#pragma once
#include "Scenes/Common/Pops/Pop.h"

struct ReviewAwardVo;

// The table of what a run has paid, anchored at its middle.
Ref<Widget> loadReviewAward(const ReviewAwardVo& award);

// Ends a swept run: its button posts "LegendReviewMain".
class SweepAwardPop : public Pop {
 public:
  explicit SweepAwardPop(const ReviewAwardVo& award);

 private:
  void okBtnCallback();
};
