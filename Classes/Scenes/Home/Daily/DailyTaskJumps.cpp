// Where a daily task is done.
#include "Control/Jumps.h"
#include "Scenes/Home/Daily/DailyTaskLayer.h"

namespace {

// The hub's own panels are chosen in the hub, and the activities come in its place.
constexpr int kShooting = 1;
constexpr Jump kDailyJumps[] = {Jump::post(7, "EveryDayLayer", 1007), Jump::post(9, "EveryDayLayer", 1008),
                                Jump::inPlace(10, "ActivityLayer", 1046).during(kShooting), Jump::back(14).upTo(20)};

}  // namespace

void DailyTaskLayer::jumpToLayerById(Widget* button) { jumpByTask(button->tag(), kDailyJumps); }
