#pragma once

// The movement of a pointer over a wheel of eight sectors: ten turns, first faster and then slower, to the middle of a
// sector.
struct GiftSpin {
  static constexpr int kSectors = 8;
  static constexpr float kSector = 360.0f / kSectors;

  // Sectors are numbered from 1. "from" is the pointer's sector, or 0 before the first spin.
  GiftSpin(float angle, int from, int to);
  bool step(float seconds);  // returns false when the pointer has arrived

  float angle, stop;  // in degrees

 private:
  float elapsed_ = 0;
};

inline float middleOfSector(int sector) {
  return static_cast<float>(sector - 1) * GiftSpin::kSector + GiftSpin::kSector / 2;
}
