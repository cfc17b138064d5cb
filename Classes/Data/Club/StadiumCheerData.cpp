/*
 * Looks up stadium boost grades, either through a kept dictionary keyed by line, growth type and
 * grade, or by id straight from the table.
 */
#include "Data/Club/StadiumCheerData.h"

namespace {

using Vo = StadiumCheerVo;
constexpr Field kGrade[] = {
    FIELDS(StadiumCheerVo, Id, BoostSplace, GrowthType, GrowthGrade, BattleNum, BattlePerc, Nid),
    {"upgrade_prop", &Vo::mProp1},
    {"upgrade_num", &Vo::mNum1},
    {"coin_num", &Vo::mNum2},
    {"breach_num", &Vo::mNum3},
    {"sum_battle_num", &Vo::mTotleAdd},
    {"sum_battle_perc", &Vo::mTotlePer}};
const Table<Vo> table{Db::Cache, "common_court_boost", kGrade};

int lineOf(int code) {
  constexpr int kLines[] = {0, 1, 2, 0, 3, 0, 0, 0, 4};
  return code >= 0 && code <= 8 ? kLines[code] : 0;
}

}  // namespace

const TextDictionary<Vo>& StadiumCheerData::grades() {
  return grades_.get([](auto& into) {
    table.all(into, [](const Vo& grade) {
      return config::keyOf(lineOf(grade.getBoostSplace()), grade.getGrowthType(), grade.getGrowthGrade());
    });
  });
}

void StadiumCheerData::getSCAddInfo(int line, int type, int grade, Vo& cheer) {
  // Without a matching grade, cheer keeps what the caller put in it.
  if (const Vo* found = grades().at(config::keyOf(line, type, grade))) cheer = *found;
}

void StadiumCheerData::getSCAddInfoById(int id, Vo& cheer) { table.one(cheer, "where id = ?", id); }
