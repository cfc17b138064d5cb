#pragma once
#include "Scenes/Leagues/Summit/SummitGroupLayer.h"

// The fixtures of one level of the summit, by group and week.
class SummitSaiMainLayer : public SummitGroupLayer {
 public:
  SummitSaiMainLayer(int level, int group, bool showLineup) : SummitGroupLayer(level, group), showLineup_(showLineup) {}
  bool init() override;

 private:
  class Weeks;

  bool request(int group) override;
  void onGetSaiChenInfoCb(SummitMatchModel& model);
  void feed() override;
  void zhenRongBtnCallback();
  void rankBtnCallback();

  bool showLineup_;
  int week_ = 0;  // the present week
  Weeks* weeks_ = nullptr;
};
