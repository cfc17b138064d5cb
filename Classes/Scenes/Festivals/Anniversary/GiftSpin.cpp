/*
 * Computes where a spin stops, then moves the angle there frame by frame.
 */
#include "Scenes/Festivals/Anniversary/GiftSpin.h"

#include <algorithm>

// Middles of sectors end in .5, which the cast cuts off and 0.5f restores.
GiftSpin::GiftSpin(float before, int from, int to) : angle(static_cast<float>(static_cast<int>(before) % 360) + 0.5f) {
  constexpr float kTurns = 3600;
  int sectors = to - from;
  if (sectors <= 0) sectors += kSectors;
  // From sector 3 to 5 at 112.5 degrees: 90 + 3600 + 112.5 = 3802.5, which is 202.5 after ten
  // turns.
  stop = static_cast<float>(from ? sectors : sectors - 1) * kSector + kTurns + angle + (from ? 0 : kSector / 2);
}

bool GiftSpin::step(float seconds) {
  constexpr float kFast = 1440, kSlow = 2520, kFaster = 200, kTop = 1000, kSlower = 120, kEnd = 10, kLeast = 60;
  elapsed_ += seconds;
  // kLeast keeps the pointer moving after a long frame
  const float speed = angle < kFast    ? kFaster * elapsed_
                      : angle <= kSlow ? kTop
                                       : std::max(kSlower * (kEnd - elapsed_), kLeast);
  angle = std::min(angle + speed * seconds, stop);
  return angle < stop;
}
