/*
 * Shows a prize on five reels that start together and stop in a chain. After a pause stopNext
 * stops the rightmost reel; when that rests, plutusNodeStop schedules the next one, and after the
 * fifth it calls onEnd.
 */
#include "Scenes/Draws/Slots/PlutusCat.h"

#include "Scenes/Draws/Slots/Reel.h"

namespace {

constexpr float kDigitHeight = 148, kZero = 1480, kPause = 0.5f;
constexpr ReelKind kCatReel{.strip = "plucat_num.png",
                            .window = {76, kDigitHeight},
                            .ring = kZero,
                            .first = kZero,
                            .stride = 420,
                            .tolerance = 30,
                            .rush = 60,
                            .inSight = 740};

}  // namespace

PlutusCat::PlutusCat() {
  constexpr float kStep = 91;
  for (int i = 0; i < kDigits; ++i) {
    reels_[i] = add(make<Reel>(kCatReel), kStep * static_cast<float>(2 - i), 0);
    reels_[i]->onRest = {this, &PlutusCat::plutusNodeStop};
  }
}

void PlutusCat::startPlutus(int prize) {
  prize_ = prize;
  next_ = 0;
  turning_ = true;
  for (Reel* reel : reels_) reel->start();
  scheduleOnce(&PlutusCat::stopNext, kPause);
}

void PlutusCat::stopNext() {
  const int digit = prize_ % 10;
  prize_ /= 10;
  // For 305 the reels get 740 for the 5, then 1480 for the 0, then 444 for the 3; the other two
  // get 1480. Zero lies at the ring's end, which moveOn hits exactly when it wraps.
  reels_[next_++]->stop(digit > 0 ? kDigitHeight * static_cast<float>(digit) : kZero);
}

void PlutusCat::plutusNodeStop() {
  if (next_ < kDigits) return scheduleOnce(&PlutusCat::stopNext, kPause);
  turning_ = false;
  onEnd();
}

void PlutusCat::resetPlutus() {
  for (Reel* reel : reels_) reel->reset();
}
