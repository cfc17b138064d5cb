#pragma once
#include "Data/Table.h"

// A skill of the club; skills form a tree.
struct ClubSkillDataVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(std::string, Condition)
  FIELD(int, Icon)
  FIELD(int, AddType)
  FIELD(int, AttType)  // the attribute it raises
  FIELD(int, AddClub)
  FIELD(int, ClubNum)
  FIELD(int, Position)
  FIELD(int, PreId1)  // the skills that must be learnt before this one
  FIELD(int, PreId2)
};

struct ClubSkillLevelVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, SkillId)
  FIELD(int, SkillLevel)
  FIELD(int, AddValue1)
  FIELD(int, AddValue2)
  FIELD(int, PropNum1)
  FIELD(int, PropNum2)
};

class ClubSkill : public Reader<ClubSkill> {
 public:
  void getClubSkillDic(Dictionary<ClubSkillDataVo>& skills);
  void getClubSkillLevelDic(TextDictionary<ClubSkillLevelVo>& levels);  // by "skill-level"
};
