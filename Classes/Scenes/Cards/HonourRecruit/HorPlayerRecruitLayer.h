#pragma once
#include "Scenes/Common/Pages/TabHost.h"

// The draws of honour players: a tab for the ordinary pool, one for the limited pool.
class HorPlayerRecruitLayer : public TabHost {
 public:
  enum Tag { kOrdinary, kLimited };
  bool init() override;

 private:
  void ruleBtnCallback();
};
