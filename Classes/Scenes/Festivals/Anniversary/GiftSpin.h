#pragma once

// The way of a pointer over a wheel of eight sectors: ten turns, faster and then slower, to the middle of a sector.
struct GiftSpin {
  static constexpr int kSectors = 8;
  static constexpr float kSector = 360.0f / kSectors;

  // "from" is the sector where it stands, 0 before the first spin; both count from 1.
  GiftSpin(float angle, int from, int to);
  bool step(float seconds);  // false: it has arrived

  float angle, stop;  // degrees

 private:
  float elapsed_ = 0;
};

inline float middleOfSector(int sector) {
  return static_cast<float>(sector - 1) * GiftSpin::kSector + GiftSpin::kSector / 2;
}
