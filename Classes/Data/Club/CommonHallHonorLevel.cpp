#include "Data/Club/CommonHallHonorLevel.h"

namespace {

using Vo = GuideGloryGoalVo;
constexpr Field kLevel[] = {
    FIELDS(GuideGloryGoalVo, Id, ConditionDesc, AdditionDesc, MainDesc, Addition, MainAddition, OpenStatus),
    {"title", &Vo::mGoalName},
    {"level", &Vo::mGoalLevel},
    {"conditon", &Vo::mCondition},
    {"position", &Vo::mPos},
    {"main_position", &Vo::mMainPos}};
const Table<Vo> table{Db::Cache, "common_hall_honor_level", kLevel};

}  // namespace

void CommonHallHonorLevel::getAllHonorLevelData(TextDictionary<Vo>& levels) {
  table.all(levels,
            [](const Vo& level) { return std::to_string(level.getId()) + "_" + std::to_string(level.getGoalLevel()); });
}

void CommonHallHonorLevel::getAllHonorLevelById(Dictionary<Vo>& levels, int goalId) {
  int place = 0;
  table.all(
      levels, [&](const Vo&) { return place++; }, "where id = ?", goalId);
}
