#pragma once
#include "Scenes/Common/Pops/Pop.h"

struct CoachTeam;

// The five coaches, what they add, and the way to their hall.
class CoachInfoPop : public Pop {
 public:
  explicit CoachInfoPop(bool euroCup) : euroCup_(euroCup) {}
  bool init() override;

 private:
  void addGains(const CoachTeam& team);
  void jumpBtnCallback();
  bool euroCup_;
};
