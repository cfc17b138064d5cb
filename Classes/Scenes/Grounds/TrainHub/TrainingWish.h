#pragma once
#include "engine/base/call.h"

// What the doors "FitnessCenterLayer" and "CulturalTourismLayer" get from the training hub. A screen that has raised a
// bonus says so, and the hub has the team's power added up when the player comes back:
//   wish_.powerChanged(TrainingWish::kFitness);
struct TrainingWish {
  static constexpr int kFitness = 1, kTourism = 2;
  Call<int> powerChanged;
};
