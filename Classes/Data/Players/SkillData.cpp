/*
 * Reads skills from one table, as full records or as single values. Quality and bond attribute are
 * remembered for each skill id, so asking again needs no query.
 */
#include "Data/Players/SkillData.h"

namespace {

constexpr FieldOf<SkillVo> kSkill[] = {FIELDS(SkillVo, Id, Name, Desc, Icon, Type, TypeRate),
                                       {"add_value1", &SkillVo::mAddValueType1},
                                       {"add_value2", &SkillVo::mAddValueType2},
                                       {"add_value3", &SkillVo::mAddValueType3},
                                       FIELDS(SkillVo, Rate, LevelLimit, Action, AddType, Quality, FetterAtt)};
// "ids" keeps only the fields before Name, which is just Id. A field put between the two would be
// read by it as well.
const Table<SkillVo> skills{Db::Player, "common_skill_data", kSkill},
    ids{Db::Player, "common_skill_data", Fields(kSkill).before(&SkillVo::mName)};

}  // namespace

void SkillData::getSkillDataById(int id, SkillVo& skill) { skills.one(skill, "where id = ?", id); }

int SkillData::getSkillQualityById(int id) {
  return qualities_.get(
      id, [&] { return config::integer(Db::Player, "select quality from common_skill_data where id = ?", id); });
}

int SkillData::getSkillAddTypeById(int id) {
  return addTypes_.get(
      id, [&] { return config::integer(Db::Player, "select fetter_att from common_skill_data where id = ?", id); });
}

void SkillData::getAllSkillAddType(IntDictionary& attributes) {
  // Queries the table each time and doesn't use or fill the values that getSkillAddTypeById
  // remembers.
  config::integers(Db::Player, attributes, "select id, fetter_att from common_skill_data");
}

void SkillData::getSkillDataByAddTypeAndQuality(int addType, int quality, SkillVo& skill) {
  // The condition tests the column add_type, which is not the fetter_att that getSkillAddTypeById
  // returns.
  ids.one(skill, "where add_type = ? and quality = ?", addType, quality);
}
