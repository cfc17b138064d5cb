#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Asks whether a sold-out entry of the legend shop is to be offered again, for diamonds.
class LegendResetPop : public Pop {
 public:
  static constexpr const char* kConfirmed = "LegendStoreReset";
  static void show(int price) { Pop::show<LegendResetPop>(price); }
  explicit LegendResetPop(int price) : price_(price) {}
  bool init() override;

 private:
  void okBtnCallback();

  int price_;
};
