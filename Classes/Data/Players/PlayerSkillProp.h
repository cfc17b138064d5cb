#pragma once
#include "Data/Table.h"

// One break-through level of skills: its power and its costs.
struct PlayerSkillPropVo : BaseObject {
  FIELD(int, Level)
  FIELD(int, AddValue)  // power for each point of the skill's quality
  FIELD(int, AddProp)   // factor for the power; 0: none
  FIELD(int, PropNum1)
  FIELD(int, PropNum2)
  FIELD(int, Coin)
};

class PlayerSkillProp : public Reader<PlayerSkillProp> {
 public:
  void getPlayerSkillBreakPropByLevel(int level, PlayerSkillPropVo& prop);  // all 0 if there is no such level
  void getTotlePropNumByLevel(int level, int& propNum1, int& propNum2);     // totals of all levels up to this one

 private:
  config::Recalled<PlayerSkillPropVo> levels_;
};
