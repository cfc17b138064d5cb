/*
 * Registers the cup's layer, a game in progress, the result pop for a win and a loss, and the
 * ranking and awards pops. The layer and the last two pops share one cup id.
 */
#include "Control/Doors.h"
#include "Scenes/Games/FaCup/FaCupGameLayer.h"
#include "Scenes/Games/FaCup/FaCupRankPop.h"
#include "Scenes/Games/FaCup/FaResultPop.h"
#include "sample/world/screen.h"

namespace {

constexpr int kCupId = 550052;

Ref<FaCupGameLayer> running() {
  const auto game = make<FaCupGameLayer>();
  // One barrier of each of two kinds is added by hand, so both are present as soon as the screen
  // is built.
  game->addBarrier(BarrierItem::Ball);
  game->addBarrier(BarrierItem::High);
  return game;
}

// The kind is a template parameter so that each outcome has its own function without arguments;
// the other values are the same for both.
template <int kind>
Ref<FaResultPop> result() {
  return make<FaResultPop>(146, kind, nullptr);
}

const Screen faCupScreens[] = {{"fa cup", +[] { return makeScreen("FaCupLayer", kCupId); }},
                               {"fa cup game", &running},
                               {"fa cup won", &result<FaResultPop::Win>},
                               {"fa cup result", &result<FaResultPop::Lose>},
                               {"fa cup ranks", +[] { return make<FaCupRankPop>(kCupId); }},
                               {"fa cup awards", +[] { return make<FaCupAwardPop>(kCupId); }}};

}  // namespace
