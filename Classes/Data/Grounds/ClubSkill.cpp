/*
 * Loads the club's skills and the values of their levels from two tables into dictionaries of the
 * caller. A level record points to its skill through SkillId, which matches the Id that keys the
 * skills.
 */
#include "Data/Grounds/ClubSkill.h"

namespace {

using Level = ClubSkillLevelVo;
constexpr FieldOf<ClubSkillDataVo> kSkill[] = {FIELDS(ClubSkillDataVo, Id, Name, Desc, Condition, Icon, AddType,
                                                      AttType, AddClub, ClubNum, Position, PreId1, PreId2)};
constexpr FieldOf<ClubSkillLevelVo> kClubSkillLevelFields[] = {
    FIELDS(ClubSkillLevelVo, Id, SkillId, SkillLevel, AddValue1, AddValue2, PropNum1, PropNum2)};
const Table<ClubSkillDataVo> skillTable{Db::Cache, "common_club_skill_data", kSkill};
const Table<Level> clubSkillLevelTable{Db::Cache, "common_club_skill_level", kClubSkillLevelFields};

}  // namespace

void ClubSkill::getClubSkillDic(Dictionary<ClubSkillDataVo>& skills) {
  skillTable.all(skills, &ClubSkillDataVo::mId, "order by id asc");
}

void ClubSkill::getClubSkillLevelDic(TextDictionary<Level>& levels) {
  // The key joins both numbers, so level 3 of skill 12 is found under "12-3".
  clubSkillLevelTable.all(levels, by(&Level::mSkillId, &Level::mSkillLevel), "order by id asc");
}
