#pragma once
#include <vector>

#include "Scenes/Common/Pops/Pop.h"

// The featured coaches of the period: the first four, each in his own place.
class CoachZhiZunPop : public Pop {
 public:
  static void show(const std::vector<int>& coachIds);  // nothing while one is open
  explicit CoachZhiZunPop(std::vector<int> coachIds) : coachIds_(std::move(coachIds)) {}
  bool init() override;

 private:
  std::vector<int> coachIds_;
};
