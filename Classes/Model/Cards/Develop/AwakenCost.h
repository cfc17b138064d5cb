#pragma once

// The cost of awakening a player, which gives him his eighth star.
struct AwakenCost {
  static constexpr int kStarBefore = 7, kStarAfter = 8, kLevel = 70;
  static AwakenCost read();

  struct Material {
    int item = 0, need = 0;
  } materials[2];  // all 0 unless the table names exactly two
  int coins = 0;
};
