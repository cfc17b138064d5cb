#pragma once
#include <vector>

#include "Scenes/Common/Pops/Pop.h"

// Shows the featured coaches of the period, four at most.
class CoachZhiZunPop : public Pop {
 public:
  static void show(const std::vector<int>& coachIds);  // does nothing while such a pop is open
  explicit CoachZhiZunPop(std::vector<int> coachIds) : coachIds_(std::move(coachIds)) {}
  bool init() override;

 private:
  std::vector<int> coachIds_;
};
