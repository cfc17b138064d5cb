#pragma once
#include "Model/Countries/CupFinals/StarsScheduleVo.h"
#include "Scenes/Common/Pops/Pop.h"

// The stage that the player's club has reached, and below it the whole schedule of the stars league's finals. Any tap
// closes the pop.
class StarsSchedulePop : public Pop {
 public:
  static StarsSchedulePop* show(const StarsScheduleVo& schedule) { return Pop::show<StarsSchedulePop>(schedule); }
  explicit StarsSchedulePop(const StarsScheduleVo& schedule) : schedule_(schedule) {}
  bool init() override;

 private:
  static Ref<Widget> createCell1(int level);
  static Ref<Widget> createCell2(const std::string& date);
  static Ref<Widget> createCell3(const MatchListVo& match);

  StarsScheduleVo schedule_;
};
