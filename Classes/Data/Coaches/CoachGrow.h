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
  FIELD(std::string, LevelProp)  // item-count
  FIELD(int, TacticsValue)
  FIELD(int, NeedPropNum)  // the count of it
};

class CoachGrow : public Reader<CoachGrow> {
 public:
  void getAllCoachGrow(TextDictionary<CoachGrowVo>& rows);  // by quality-star; the reader's own records
  int getCoachGrowByStarAndQuality(int star, int quality);  // the tactics bonus
  void getCoachGrowByStarAndQuality(int star, int quality, CoachGrowVo& row);
  const CoachGrowVo* getCoachGrowByStar(int star, int quality);  // none: no such star

  const Dictionary<CoachAwakeVo>& getAllCoachAwake();  // by level
  const CoachAwakeVo* getCoachAwakenByLevel(int level);

 private:
  const TextDictionary<CoachGrowVo>& stars();

  config::Kept<TextDictionary<CoachGrowVo>> stars_;
  config::Kept<Dictionary<CoachAwakeVo>> awakenings_;
};
