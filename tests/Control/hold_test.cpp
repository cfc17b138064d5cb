/*
 * Holds a finger on a button for a set time, lifts it inside or outside, and compares the counted
 * steps and held calls with a table of cases. Stepper owns both counters, which the callbacks of
 * the hold raise, and it can stop the hold from inside its step callback.
 */
#include "Control/HoldRepeat.h"
#include "engine/ui/widgets.h"
#include "tests/driver/game_test.h"

namespace {

struct Stepper : WidgetLayer {
  explicit Stepper(const HoldKind& kind) {
    hold = HoldRepeat::on(*add(make<Panel>(100.0f, 100.0f)), kind);
    hold->step = {this, &Stepper::onStep};
    hold->held = {this, &Stepper::onHeld};
  }
  void onStep() {
    // A limit of 0 never stops the hold, since the count is already 1 at the first comparison.
    if (++steps == limit) hold->stop();
  }
  void onHeld() { ++helds; }
  HoldRepeat* hold;
  int steps = 0, helds = 0, limit = 0;
};

TEST_F(GameTest, AHeldButtonRepeats) {
  // Held for 1.55 seconds, this kind steps at 1.0, 1.2 and 1.4, and the lift adds none.
  constexpr HoldKind kSlow{.wait = 1, .interval = 0.2f, .tap = HoldKind::OnRelease};
  const struct {
    HoldKind kind;
    float seconds;
    bool slidesOff;
    int limit, steps, helds;
  } cases[] = {{{}, 0.1f, false, 0, 1, 0},
               {{}, 0.1f, true, 0, 0, 0},
               {{.cancelSteps = true}, 0.1f, true, 0, 1, 0},
               {{}, 0.68f, false, 0, 3, 1},
               {{}, 2, false, 2, 2, 1},
               {{.interval = 0}, 2, false, 0, 0, 1},
               {{.tap = HoldKind::OnPress}, 0.68f, true, 0, 4, 1},
               {kSlow, 1.55f, false, 0, 3, 1}};
  for (const auto& one : cases) {
    auto* stepper = show(make<Stepper>(one.kind));
    stepper->limit = one.limit;
    touches::press({50, 50});
    step(one.seconds);
    touches::lift({one.slidesOff ? 300.0f : 50, 50});
    // Repeats that outlived the lift would show up here as extra steps.
    step(2);
    EXPECT_EQ(stepper->steps, one.steps) << "case " << &one - cases;
    EXPECT_EQ(stepper->helds, one.helds) << "case " << &one - cases;
  }
}

}  // namespace
