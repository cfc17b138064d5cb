#pragma once
#include "engine/base/call.h"

// Repeated calls of a member function. Each target and function has one timer: scheduling it again replaces interval
// and count. There is at most one call per frame; missed intervals are skipped. Nodes use Node::schedule(), whose
// timers pause off stage.
namespace timers {

constexpr int kForEver = -1;

using Tick = Call<float>;  // gets the seconds since its last call

// With an interval of 0, the function is called in each frame. With a first delay of -1, the first call comes after one
// interval.
void schedule(Tick tick, float interval = 0, int times = kForEver, float firstDelay = -1, bool paused = false);
void unschedule(const Tick& tick);
void unscheduleAll(const Object* target);
void pause(const Object* target);
void resume(const Object* target);
void step(float seconds);  // once a frame, by the stage
int count();

}  // namespace timers
