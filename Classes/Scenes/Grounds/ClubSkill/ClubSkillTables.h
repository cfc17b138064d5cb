#pragma once
#include "Data/Grounds/ClubSkill.h"
#include "Model/Grounds/ClubSkill/ClubSkillModel.h"

// The rows of all club skills and their levels.
class ClubSkillTables : public Object {
 public:
  static constexpr int kSameClubSkill = 1;  // adds to all others when most starters come from one club
  static constexpr int kTopLevel = 5;

  ClubSkillTables();
  const ClubSkillDataVo* skill(int id) const { return skills_.at(id); }
  const ClubSkillLevelVo* level(int id, int level) const { return levels_.at(config::keyOf(id, level)); }

  std::string bonusText(int id, int level) const;  // mark-up; "" without its rows
  // Writes what these skills add into team state. Attributes that none of them raises stay as they are.
  void updateClubSkillAdd(const Dictionary<ClubSkillVo>& owned) const;

 private:
  Dictionary<ClubSkillDataVo> skills_;
  TextDictionary<ClubSkillLevelVo> levels_;
};
