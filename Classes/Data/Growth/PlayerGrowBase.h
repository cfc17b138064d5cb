#pragma once
#include "Data/Table.h"

// Growth of a grow type at one star and gradation.
struct PlayerGrowBaseVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, Star)
  FIELD(int, Value)  // a level, of an ordinary card
  FIELD(int, Gradation)
  FIELD(int, HonorVal)  // base value of an honour player
};

struct HorReinforceLevelVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(int, AddValue)
  FIELD(int, Ratio)
  FIELD(std::string, LevelPop)   // costs of the level
  FIELD(std::string, BreachPop)  // further costs where the level is a breakthrough
};

struct HorReinforceStarVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Star)
  FIELD(int, NextStar)
  FIELD(int, MaxLevel)
  FIELD(int, NextMaxLevel)
  FIELD(std::string, Condition)
};

// A gradation is a stage times this plus a step.
inline constexpr int kStepsPerStage = 1000;
// Steps count from 1: a card that is at the start of a stage takes the first.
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
  // By type-star-gradation; the first with the value, the second with the honour value.
  void getAllPlayerGrowBase(TextDictionary<PlayerGrowBaseVo>& bases);
  void getAllHonourPlayerStarBase(TextDictionary<PlayerGrowBaseVo>& bases);

  void getAllHonourPlayerLevel(Dictionary<HorReinforceLevelVo>& levels);  // the reader's own records: not to be changed
  void getHonourPlayerLevelData(int level, HorReinforceLevelVo& data);
  void getAllHonourPlayerStar(Dictionary<HorReinforceStarVo>& stars);
  void getAllHonourPlayerAdvanced(TextDictionary<HorAdvancedVo>& gradations);  // by stage-step

  // Whether there is such a level, star or gradation.
  bool getHonourPlayerByLevel(int level);
  bool getHonourPlayerByStar(int star);
  bool getHonourPlayerByAdv(int gradation);

 private:
  const Dictionary<HorReinforceLevelVo>& levels();
  config::Kept<Dictionary<HorReinforceLevelVo>> levels_;
};
