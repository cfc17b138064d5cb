// Where a daily task is done.
#include "Control/Jumps.h"
#include "Scenes/Home/Daily/DailyTaskLayer.h"

namespace {

// The hub's own panels are chosen in the hub, and the activities come in its place.
constexpr int kShooting = 1;
constexpr Jump kDailyJumps[] = {Jump::turn(7, "ActivityZanzhushangLayer"), Jump::turn(9, "ActivityShootingGameTwo"),
                                Jump::inPlace(10, "ActivityBashenLayer1").during(kShooting), Jump::back(14).upTo(20)};

}  // namespace

void DailyTaskLayer::jumpToLayerById(Widget* button) { jumpByTask(button->tag(), kDailyJumps); }
