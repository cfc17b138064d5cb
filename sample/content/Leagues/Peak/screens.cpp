/*
 * Lists the arena's screens by name. The main layer serves three entries that differ by account,
 * and a fourth through a subclass that presses a button on entering. Ranks and battle are pops
 * opened on a PopStage.
 */
#include "Control/Hubs.h"
#include "Scenes/Leagues/Peak/PeakAwardPop.h"
#include "Scenes/Leagues/Peak/PeakDefenderLayer.h"
#include "Scenes/Leagues/Peak/PeakLayer.h"
#include "Scenes/Leagues/Peak/PeakRankLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

class PeakWithAwards : public PeakLayer {
 public:
  void onEnter() override {
    PeakLayer::onEnter();
    // std::exchange hands back the old flag while setting it, so the first onEnter presses the
    // button and a later one does nothing. The base onEnter has to run first.
    if (!std::exchange(hasTapped_, true)) find<Control>("awards")->send(ControlEvent::TouchUpInside);
  }

 private:
  bool hasTapped_ = false;
};

const Screen peakScreens[] = {
    {"peak", +[] { return make<PeakLayer>(); }},
    {"peak sign-up", +[] { return make<PeakLayer>(); }, sample::Account::Manager},
    {"peak result", +[] { return make<PeakLayer>(); }, sample::Account::Newcomer},
    {"peak defender", +[] { return make<PeakDefenderLayer>(); }},
    {"peak ranks", +[] { return make<PopStage>([] { PeakRankLayer::show(PeakArenaVo::Attack); }); }},
    {"peak awards", +[] { return make<PeakWithAwards>(); }},
    {"peak battle", +[] { return make<PopStage>([] { Pop::show<PeakBattlePop>()->closeAfter(3); }); }},
    {"peak shop", +[] { return makeInHub("PeakStoreLayer"); }}};

}  // namespace
