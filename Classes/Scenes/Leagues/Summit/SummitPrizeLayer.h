/*
 * Declares an award page with three tabs that overrides how its base makes a tab, requests the
 * prizes and gets the bands of a level.
 */
#pragma once
#include "Model/Leagues/Summit/SummitMatchModel.h"
#include "Scenes/Common/Competition/AwardPage.h"

// The awards for the places in the summit's three levels.
class SummitPrizeLayer : public TierAwardPage {
 public:
  SummitPrizeLayer() : TierAwardPage({"summit_prizeTitle1", "summit_prizeTitle2", "summit_prizeTitle3"}) {}

 private:
  Ref<ControlButton> makeTab(const char* titleKey) const override;
  void request() override;
  void onAwardInfoCb(SummitMatchModel& model);
  std::vector<PrizeBand> bandsOf(int level) const override;

  // Holds the last response for all levels together; bandsOf() filters it.
  Dictionary<SummitPrizeVo> prizes_;
  Pending<SummitMatchModel> model_;
};
