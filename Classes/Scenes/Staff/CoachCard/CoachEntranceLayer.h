#pragma once
#include "Scenes/Common/Pages/TabHost.h"

// The transfer of a coach and, for one of the best quality, his reset.
class CoachEntranceLayer : public TabHost {
 public:
  enum Page { kTransfer, kReset };
  explicit CoachEntranceLayer(int coachId, Page first = kTransfer) : coachId_(coachId), first_(first) {}
  bool init() override;

 private:
  const int coachId_;
  const Page first_;
};
