#pragma once
#include "Data/Table.h"

// A star of the coaches of one quality.
struct CoachGrowVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Star)
  FIELD(int, NeedStar)
  FIELD(std::string, StarName)
  FIELD(int, AddType)   // the quality
  FIELD(int, AddValue)  // tactics bonus
};

struct CoachAwakeVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(int, NeedCount)
  FIELD(std::string, LevelProp)  // "item-count"
  FIELD(int, TacticsValue)
  FIELD(int, NeedPropNum)  // the count in LevelProp
};

class CoachGrow : public Reader<CoachGrow> {
 public:
  // The keys are "quality-star". These are shared records that must not be changed.
  void getAllCoachGrow(TextDictionary<CoachGrowVo>& rows);
  int getCoachGrowByStarAndQuality(int star, int quality);  // the tactics bonus
  void getCoachGrowByStarAndQuality(int star, int quality, CoachGrowVo& row);
  const CoachGrowVo* getCoachGrowByStar(int star, int quality);  // null: no such star

  const Dictionary<CoachAwakeVo>& getAllCoachAwake();  // by level
  const CoachAwakeVo* getCoachAwakenByLevel(int level);

 private:
  const TextDictionary<CoachGrowVo>& stars();

  config::Kept<TextDictionary<CoachGrowVo>> stars_;
  config::Kept<Dictionary<CoachAwakeVo>> awakenings_;
};
