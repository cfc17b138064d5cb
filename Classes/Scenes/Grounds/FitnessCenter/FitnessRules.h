#pragma once
#include "Data/Grounds/FitnessCenterData.h"

// The club's progress with one item of the fitness centre.
struct FitnessState {
  enum Stage { Locked, Inactive, Active, Full };
  Stage stage = Locked;
  int level = 0;
  long long coins = 0, props = 0;  // price of the next level or of the activation
  int attType = 0, added = 0;      // the attribute that its level raises, and by how much

  static FitnessState of(const FitnessCenterActiveVo& item);

 private:
  void addCost(const std::string& goods, int times = 1);  // "goods": id and amount, such as "713-2000"
  void addLevelCost(int item);
};
