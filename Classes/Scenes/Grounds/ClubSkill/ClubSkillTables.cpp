/*
 * Loads the rows of skills and levels once, on construction, and answers from them afterwards.
 * bonusText turns one level's values into a description, while updateClubSkillAdd copies the
 * values of owned skills into the shared user state. Both tolerate a missing row.
 */
#include "Scenes/Grounds/ClubSkill/ClubSkillTables.h"

#include "Data/Records/TeamRecords.h"
#include "Util/Helpers/RichStringParser.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

ClubSkillTables::ClubSkillTables() {
  ClubSkill::getInstance()->getClubSkillDic(skills_);
  ClubSkill::getInstance()->getClubSkillLevelDic(levels_);
}

std::string ClubSkillTables::bonusText(int id, int atLevel) const {
  const ClubSkillDataVo* row = skill(id);
  const ClubSkillLevelVo* values = level(id, atLevel);
  if (!row || !values) return "";
  // The tables hold tenths of a percent: 25 becomes "2.5%".
  const auto percent = [](int tenths) { return formatted("%.1f%%", tenths / 10.0); };
  if (id == kSameClubSkill) return formatted(row->getDesc(), percent(values->getAddValue1()));
  // These descriptions take three arguments, in this order. The club name is escaped because the
  // result is parsed as mark-up.
  return formatted(row->getDesc(), percent(values->getAddValue1()), RichStringParser::escape(user().getClubName()),
                   percent(values->getAddValue2()));
}

void ClubSkillTables::updateClubSkillAdd(const Dictionary<ClubSkillVo>& owned) const {
  const auto valuesOf = [&](int id) {
    // A skill that is not owned, or whose level has no row, yields a default ClubSkillLevelVo, so
    // the loop below needs no null checks.
    const ClubSkillVo* state = owned.at(id);
    const ClubSkillLevelVo* values = state ? level(id, state->getLevel()) : nullptr;
    return values ? *values : ClubSkillLevelVo();
  };
  for (auto [id, state] : owned) {
    const ClubSkillDataVo* row = skill(state.getSkillId());
    if (!row || row->getAttType() <= 0) continue;
    const ClubSkillLevelVo values = valuesOf(row->getId());
    ClubSkillAddVo& added = user().clubSkillAddDic.need(row->getAttType());
    added.setAttType(row->getAttType());
    added.setAddValue1(values.getAddValue1());
    added.setAddValue2(values.getAddValue2());
    added.setAddClubValue(valuesOf(kSameClubSkill).getAddValue1());
  }
}
