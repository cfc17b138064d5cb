/*
 * Answers what a grade of a line's cheerleaders gives and which stage, with its picture, the grade
 * belongs to. Both tables are held as dictionaries with text keys, and the two lookups build the
 * same keys to find a record. A lookup that finds nothing leaves the caller's record as it was.
 */
#include "Data/Grounds/CommonCheerleadingData.h"

#include "engine/base/text.h"

namespace {

using Stage = CheerleaderUnlockVo;
constexpr FieldOf<CheerleaderVo> kCheerleadingGradeFields[] = {
    FIELDS(CheerleaderVo, Id, Grade, Consume, PropId, Power, Quality, Space)};
constexpr FieldOf<CheerleaderUnlockVo> kStage[] = {
    FIELDS(CheerleaderUnlockVo, Id, Type, MinGrade, MaxGrade, Pic, Introduce)};
const Table<CheerleaderVo> gradeTable{Db::Cache, "common_cheerleading_upgrade", kCheerleadingGradeFields};
const Table<Stage> stageTable{Db::Cache, "common_cheerleading_unlock", kStage};

// Serves as the key function of the load, and also unpacks the bonus text on the way. "1-120|2-35"
// sets Add to 120 and Per to 35; other kinds are ignored.
std::string readPower(CheerleaderVo& grade) {
  for (const auto& bonus : splitNumbers(grade.getPower(), "|", "-")) {
    // An entry without a second number has no value to read.
    if (bonus.size() < 2) continue;
    if (bonus[0] == 1) grade.setAdd(bonus[1]);
    if (bonus[0] == 2) grade.setPer(bonus[1]);
  }
  return config::keyOf(grade.getSpace(), grade.getGrade());
}

}  // namespace

const TextDictionary<CheerleaderVo>& CommonCheerleadingData::getAllUpgradeDic() {
  return grades_.get([](auto& into) { gradeTable.all(into, readPower); });
}

const TextDictionary<Stage>& CommonCheerleadingData::getAllUnlockDic() {
  return stages_.get([](auto& into) { stageTable.all(into, by(&Stage::mType, &Stage::mMinGrade)); });
}

int CommonCheerleadingData::getMaxGrade() {
  return config::integer(Db::Cache, "select max(grade) from common_cheerleading_upgrade");
}

void CommonCheerleadingData::getCheerLeadingInfo(int line, int grade, CheerleaderVo& cheerleaders) {
  if (const auto* found = getAllUpgradeDic().at(config::keyOf(line, grade))) cheerleaders = *found;
}

void CommonCheerleadingData::getCheerLockInfo(int line, int grade, Stage& stage) {
  if (grade <= 0 || grade > getMaxGrade()) return;
  // Stages start at 1, 20, 40, 60, 80 and 100, so grade 7 gives 0 and is raised to 1, grade 45
  // gives 40, and grades above 100 use the stage of 100.
  const int first = std::max(std::min(grade, 100) / 20 * 20, 1);
  if (const Stage* found = getAllUnlockDic().at(config::keyOf(line, first))) stage = *found;
}
