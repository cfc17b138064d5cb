/*
 * Finds the kinds of fitness and the costs and growth of their levels. Both tables are held as
 * dictionaries, one by kind id and one by kind and first level of a range. The lookups copy a
 * record to the caller, or leave the caller's record alone if there is none.
 */
#include "Data/Grounds/FitnessCenterData.h"

namespace {

using Kind = FitnessCenterActiveVo;
using Levels = FitnessCenterVo;
constexpr FieldOf<FitnessCenterActiveVo> kKind[] = {FIELDS(FitnessCenterActiveVo, Id, Name, ActiveCond, ActiveNum,
                                                           ActiveLevel, ActivePropOne, ActivePropTwo, ActiveId)};
constexpr FieldOf<FitnessCenterVo> kLevels[] = {FIELDS(FitnessCenterVo, Id, Type, GradeMin, GradeMax, ExpendPropOne,
                                                       ExpendPropTwo, AddPropOne, AddPropTwo, AttType, AttNum, AttSum)};
const Table<Kind> kindTable{Db::Cache, "common_fitness_center_active", kKind};
const Table<Levels> fitnessCenterLevelTable{Db::Cache, "common_fitness_center_grade", kLevels};

}  // namespace

const Dictionary<Kind>& FitnessCenterData::getFcActiveData() {
  return kinds_.get([](auto& into) { kindTable.all(into, &Kind::mId); });
}

void FitnessCenterData::getActiveDataById(int id, Kind& kind) {
  if (const Kind* found = getFcActiveData().at(id)) kind = *found;
}

const TextDictionary<Levels>& FitnessCenterData::getAllFitnessCenterData() {
  return levels_.get([](auto& into) { fitnessCenterLevelTable.all(into, by(&Levels::mType, &Levels::mGradeMin)); });
}

void FitnessCenterData::getFCInfoByTypeAndLevel(int type, int level, Levels& levels) {
  if (type <= 0 || level <= 0) return;
  // A multiple of ten is its own key, since it has its own record; other levels go to the start of
  // their ten. Level 27 gives 21, level 9 gives 1 and level 20 stays 20.
  const int first = level % 10 == 0 ? level : level / 10 * 10 + 1;
  if (const Levels* found = getAllFitnessCenterData().at(config::keyOf(type, first))) levels = *found;
}
