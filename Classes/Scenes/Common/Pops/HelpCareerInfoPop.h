#pragma once
#include "Scenes/Common/Pops/Pop.h"

// An explanation above a button, whose position is "place". Any tap closes it.
class HelpCareerInfoPop : public Pop {
 public:
  enum DescType { kQuickSweep = 1, kYouthRetirement = 2 };
  static void show(Vec place, DescType type) { Pop::show<HelpCareerInfoPop>(place, type); }
  HelpCareerInfoPop(Vec place, DescType type) : height_(place.y), type_(type) {}
  bool init() override;

 private:
  const float height_;
  const DescType type_;
};
