#pragma once
#include "Scenes/Common/Pops/Pop.h"

struct CoachTeam;

// Shows the five coaches and their bonuses. A button leads to the coach hall.
class CoachInfoPop : public Pop {
 public:
  explicit CoachInfoPop(bool euroCup) : euroCup_(euroCup) {}
  bool init() override;

 private:
  void addGains(const CoachTeam& team);
  void jumpBtnCallback();
  bool euroCup_;
};
