#pragma once
#include "Data/Table.h"

// The growth of a grow type at one star and gradation.
struct PlayerGrowBaseVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, Star)
  FIELD(int, Value)  // growth per level of an ordinary card
  FIELD(int, Gradation)
  FIELD(int, HonorVal)  // base value of an honour player
};

struct HorReinforceLevelVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(int, AddValue)
  FIELD(int, Ratio)
  FIELD(std::string, LevelPop)   // costs of the level
  FIELD(std::string, BreachPop)  // additional costs if the level is a breakthrough
};

struct HorReinforceStarVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Star)
  FIELD(int, NextStar)
  FIELD(int, MaxLevel)
  FIELD(int, NextMaxLevel)
  FIELD(std::string, Condition)
};

// A gradation is stage * kStepsPerStage + step.
inline constexpr int kStepsPerStage = 1000;
// Returns the gradation with step 1 if it has step 0, since steps count from 1.
constexpr int withStep(int gradation) { return gradation + (gradation % kStepsPerStage == 0); }

struct HorAdvancedVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Gradation)
  FIELD(int, NextGradation)
  FIELD(int, FailGradation)
  FIELD(int, Prob)  // per mille
  FIELD(std::string, LevelProp)
  FIELD(std::string, BreachProp)
};

class PlayerGrowBase : public Reader<PlayerGrowBase> {
 public:
  // The keys are "type-star-gradation". The first function fills Value, the second HonorVal.
  void getAllPlayerGrowBase(TextDictionary<PlayerGrowBaseVo>& bases);
  void getAllHonourPlayerStarBase(TextDictionary<PlayerGrowBaseVo>& bases);

  void getAllHonourPlayerLevel(Dictionary<HorReinforceLevelVo>& levels);  // shared records that must not be changed
  void getHonourPlayerLevelData(int level, HorReinforceLevelVo& data);
  void getAllHonourPlayerStar(Dictionary<HorReinforceStarVo>& stars);
  void getAllHonourPlayerAdvanced(TextDictionary<HorAdvancedVo>& gradations);  // by "stage-step"

  // These functions return whether the level, star or gradation exists.
  bool getHonourPlayerByLevel(int level);
  bool getHonourPlayerByStar(int star);
  bool getHonourPlayerByAdv(int gradation);

 private:
  const Dictionary<HorReinforceLevelVo>& levels();
  config::Kept<Dictionary<HorReinforceLevelVo>> levels_;
};
