/*
 * Loads the levels of the hall of honour's goals, either all of them under text keys or those of
 * one goal under a running index.
 */
#include "Data/Club/CommonHallHonorLevel.h"

namespace {

constexpr FieldOf<GuideGloryGoalVo> kHallHonorLevelFields[] = {
    FIELDS(GuideGloryGoalVo, Id, ConditionDesc, AdditionDesc, MainDesc, Addition, MainAddition, OpenStatus),
    {"title", &GuideGloryGoalVo::mGoalName},
    {"level", &GuideGloryGoalVo::mGoalLevel},
    {"conditon", &GuideGloryGoalVo::mCondition},
    {"position", &GuideGloryGoalVo::mPos},
    {"main_position", &GuideGloryGoalVo::mMainPos}};
const Table<GuideGloryGoalVo> hallHonorLevelTable{Db::Cache, "common_hall_honor_level", kHallHonorLevelFields};

}  // namespace

void CommonHallHonorLevel::getAllHonorLevelData(TextDictionary<GuideGloryGoalVo>& levels) {
  hallHonorLevelTable.all(levels, [](const GuideGloryGoalVo& level) {
    // The goal id repeats for each level, so the key needs both numbers: level 2 of goal 3 becomes
    // "3_2".
    return std::to_string(level.getId()) + "_" + std::to_string(level.getGoalLevel());
  });
}

void CommonHallHonorLevel::getAllHonorLevelById(Dictionary<GuideGloryGoalVo>& levels, int goalId) {
  // Keys start at 0 and follow the order of the rows, so they are not goal levels.
  int place = 0;
  hallHonorLevelTable.all(
      levels, [&](const GuideGloryGoalVo&) { return place++; }, "where id = ?", goalId);
}
