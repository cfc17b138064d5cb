#pragma once
#include "Data/Competitions/CommonGlobalLeagueBuff.h"
#include "Scenes/Common/Pops/Pop.h"

// Asks whether to replace a buff, and shows the price. "confirmed" is called only if the club can pay.
class SummitAdjustSurePop : public Pop {
 public:
  SummitAdjustSurePop(const SummitBuffVo& buff, int adjustsLeft, const Call<>& confirmed)
      : buff_(buff), adjustsLeft_(adjustsLeft), confirmed_(confirmed) {}
  bool init() override;

  static int costOf(int adjustsLeft);  // diamonds

 private:
  void initContent(Widget& root);
  void sureBtnCallback();

  SummitBuffVo buff_;
  int adjustsLeft_;
  Call<> confirmed_;
};
