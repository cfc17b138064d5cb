/*
 * Turns ids of attributes, skills and player types into names for the remould pages, each through
 * the data table that holds it.
 */
#pragma once
#include "Data/Growth/PlayerGrowType.h"
#include "Data/Players/PlayerDataItem.h"
#include "Data/Players/SkillData.h"

namespace remouldTexts {

inline std::string attribute(int kind) { return PlayerDataItem::getInstance()->nameOf(kind); }
// A name "Pass" with 12 gives "Pass+12%".
inline std::string withPercent(const std::string& name, int percent) { return name + formatted("+%d%%", percent); }

inline std::string skill(int id) {
  SkillVo record;
  SkillData::getInstance()->getSkillDataById(id, record);
  return record.getName();
}

inline std::string playerType(int type) {
  std::string name;
  PlayerGrowType::getInstance()->getNameByType(type, name);
  return name;
}

}  // namespace remouldTexts
