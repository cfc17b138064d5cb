/*
 * Finds a grade of a stadium cheer bonus, either by line, type and grade in a held dictionary or
 * by row id with a query. The table codes lines as 1, 2, 4 and 8, while callers count them from 1
 * to 4, so the keys are built with the callers' numbers.
 */
#include "Data/Grounds/StadiumCheerData.h"

namespace {

constexpr FieldOf<StadiumCheerVo> kStadiumCheerGradeFields[] = {
    FIELDS(StadiumCheerVo, Id, BoostSplace, GrowthType, GrowthGrade, BattleNum, BattlePerc, Nid),
    {"upgrade_prop", &StadiumCheerVo::mProp1},
    {"upgrade_num", &StadiumCheerVo::mNum1},
    {"coin_num", &StadiumCheerVo::mNum2},
    {"breach_num", &StadiumCheerVo::mNum3},
    {"sum_battle_num", &StadiumCheerVo::mTotleAdd},
    {"sum_battle_perc", &StadiumCheerVo::mTotlePer}};
const Table<StadiumCheerVo> stadiumCheerTable{Db::Cache, "common_court_boost", kStadiumCheerGradeFields};

// Turns 1, 2, 4 and 8 into 1, 2, 3 and 4; any other code gives 0, which is no line.
int lineOf(int code) {
  constexpr int kLines[] = {0, 1, 2, 0, 3, 0, 0, 0, 4};
  return code >= 0 && code <= 8 ? kLines[code] : 0;
}

}  // namespace

const TextDictionary<StadiumCheerVo>& StadiumCheerData::grades() {
  return grades_.get([](auto& into) {
    stadiumCheerTable.all(into, [](const StadiumCheerVo& grade) {
      // A row with line code 4, type 2 and grade 5 gets the key "3-2-5". The record itself keeps
      // code 4.
      return config::keyOf(lineOf(grade.getBoostSplace()), grade.getGrowthType(), grade.getGrowthGrade());
    });
  });
}

void StadiumCheerData::getSCAddInfo(int line, int type, int grade, StadiumCheerVo& cheer) {
  if (const StadiumCheerVo* found = grades().at(config::keyOf(line, type, grade))) cheer = *found;
}

void StadiumCheerData::getSCAddInfoById(int id, StadiumCheerVo& cheer) {
  stadiumCheerTable.one(cheer, "where id = ?", id);
}
