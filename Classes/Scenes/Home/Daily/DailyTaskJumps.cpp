// Which screens the daily tasks open, where that differs from the common table (Control/Jumps.h).
#include "Control/Jumps.h"
#include "Scenes/Home/Daily/DailyTaskLayer.h"

namespace {

// For the panels of this hub, the hub turns to the panel. Events of the activity centre replace the hub.
constexpr int kShooting = 1;
constexpr Jump kDailyJumps[] = {Jump::turn(7, "ActivityZanzhushangLayer"), Jump::turn(9, "ActivityShootingGameTwo"),
                                Jump::inPlace(10, "ActivityBashenLayer1").during(kShooting), Jump::back(14).upTo(20)};

}  // namespace

void DailyTaskLayer::jumpToLayerById(Widget* button) { jumpByTask(button->tag(), kDailyJumps); }
