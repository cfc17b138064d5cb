#pragma once
#include "Scenes/Common/Pops/Pop.h"

struct ReviewAwardVo;

// Makes the table of what a run has paid. Its anchor is its middle.
Ref<Widget> loadReviewAward(const ReviewAwardVo& award);

// Shown at the end of a swept run. Its button posts "LegendReviewMain".
class SweepAwardPop : public Pop {
 public:
  explicit SweepAwardPop(const ReviewAwardVo& award);

 private:
  void okBtnCallback();
};
