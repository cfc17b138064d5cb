#pragma once
#include "Data/Grounds/ClubSkill.h"
#include "Model/Grounds/ClubSkill/ClubSkillModel.h"

// The rows of all club skills and their levels.
class ClubSkillTables : public Object {
 public:
  // The id of the skill that strengthens the others if most starters come from one club.
  static constexpr int kSameClubSkill = 1;
  static constexpr int kTopLevel = 5;

  ClubSkillTables();
  const ClubSkillDataVo* skill(int id) const { return skills_.at(id); }
  const ClubSkillLevelVo* level(int id, int level) const { return levels_.at(config::keyOf(id, level)); }

  std::string bonusText(int id, int level) const;  // mark-up; "" if the tables lack the skill or level
  // Writes the bonuses of these skills into the team state. Attributes that no skill raises stay as they are.
  void updateClubSkillAdd(const Dictionary<ClubSkillVo>& owned) const;

 private:
  Dictionary<ClubSkillDataVo> skills_;
  TextDictionary<ClubSkillLevelVo> levels_;
};
