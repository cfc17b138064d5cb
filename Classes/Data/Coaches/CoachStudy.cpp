/*
 * Reads what each level of a formation study gives, and sums what the levels cost.
 */
#include "Data/Coaches/CoachStudy.h"

namespace {

constexpr FieldOf<CoachStudyVo> kStudy[] = {
    FIELDS(CoachStudyVo, Id, Level, PerValue, AddValue, PropId1, PropNum1, PropId2, PropNum2)};
const Table<CoachStudyVo> coachStudyTable{Db::Cache, "common_coach_study", kStudy};

}  // namespace

void CoachStudy::getCoachStudyInfoByLevel(int level, CoachStudyVo& study) {
  coachStudyTable.one(study, "where level = ?", level);
}

int CoachStudy::getCoachStudyValue(int level, int kind) {
  if (kind == 1) return config::integer(Db::Cache, "select per_value from common_coach_study where level = ?", level);
  if (kind == 2) return config::integer(Db::Cache, "select add_value from common_coach_study where level = ?", level);
  // A kind other than 1 or 2 has no column and counts as no bonus.
  return 0;
}

void CoachStudy::getTotleStudyProByLevel(int level, IntDictionary& items) {
  // The sums run over several levels but come back as one row with one id per item column. This
  // relies on prop_id1 and prop_id2 each naming the same item at all levels counted.
  config::query(
      Db::Cache, "select prop_id1, sum(prop_num1), prop_id2, sum(prop_num2) from common_coach_study where level <= ?",
      [&](const config::Row& row) {
        // Each id is followed by its sum, in columns 0 and 1, then 2 and 3.
        for (const int column : {0, 2}) {
          const int item = row.integer(column);
          // Adds to what the dictionary already holds: an item at 10 with a sum of 30 becomes 40.
          // If both columns name the same item, its two sums are added together.
          items.set(item, make<Box<int>>(numberIn(items.at(item)) + row.integer(column + 1)));
        }
      },
      level);
}
