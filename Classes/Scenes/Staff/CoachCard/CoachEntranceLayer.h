#pragma once
#include "Scenes/Common/Pages/TabHost.h"

// Tabs for a coach's transfer and, if he has the best quality, for his reset.
class CoachEntranceLayer : public TabHost {
 public:
  enum Page { kTransfer, kReset };
  explicit CoachEntranceLayer(int coachId, Page first = kTransfer) : coachId_(coachId), first_(first) {}
  bool init() override;

 private:
  const int coachId_;
  const Page first_;
};
