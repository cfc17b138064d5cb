#pragma once
#include "Scenes/Leagues/Peak/PeakPage.h"

// The emblems of the two sides. The player taps one to join that side.
class PeakSelectPage : public PeakPage {
 public:
  bool init() override;
  void update(const PeakArenaVo& arena) override;
  Call<int> onSide;

 private:
  void addEmblem(int side, const char* picture, Vec place, float degrees);
  void emblemTapped(Widget* emblem);

  ImageView *marker_ = nullptr, *doubleMask_ = nullptr;
  TextView* doubleText_ = nullptr;
};
