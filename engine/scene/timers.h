#pragma once
#include "engine/base/call.h"

// Calls that come again. One timer for each target and function: scheduling again replaces interval and count. At most
// one call a frame; whole missed intervals are dropped. Timers of nodes run on stage only; use Node::schedule there.
namespace timers {

constexpr int kForEver = -1;

using Tick = Call<float>;  // gets the seconds since its last call

// A first delay of -1 is one interval.
void schedule(Tick tick, float interval = 0, int times = kForEver, float firstDelay = -1, bool paused = false);
void unschedule(const Tick& tick);
void unscheduleAll(const Object* target);
void pause(const Object* target);
void resume(const Object* target);
void step(float seconds);  // once a frame, by the stage
int count();

}  // namespace timers
