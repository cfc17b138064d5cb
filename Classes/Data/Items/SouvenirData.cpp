/*
 * Looks up souvenir kinds and their level records in dictionaries filled from two cached tables.
 * Callers get copies of the records, and the material between two levels follows from the
 * difference of their running totals. Only the highest level is queried directly.
 */
#include "Data/Items/SouvenirData.h"

namespace {

using Level = SouvenirLevelVo;
constexpr FieldOf<SouvenirVo> kSouvenir[] = {FIELDS(SouvenirVo, Id, Quality, Cell, Width, Height, Name, Pic),
                                             {"propId", &SouvenirVo::mPropId},
                                             FIELDS(SouvenirVo, Sell, GroupStr, TradeEuro, Trade)};
constexpr FieldOf<SouvenirLevelVo> kSouvenirLevelFields[] = {
    FIELDS(SouvenirLevelVo, Id, Quality, Cell, Level, Need, Total, AddValue)};
const Table<SouvenirVo> souvenirTable{Db::Cache, "common_souvenir_data", kSouvenir};
const Table<Level> levelTable{Db::Cache, "common_souvenir_level", kSouvenirLevelFields};

}  // namespace

const Dictionary<SouvenirVo>& SouvenirData::souvenirDic() {
  return souvenirs_.get([](auto& into) { souvenirTable.all(into, &SouvenirVo::mId); });
}

const Level* SouvenirData::level(int quality, int cell, int level) {
  // The three fields in by() and the three arguments of keyOf() must stay in the same order, or
  // lookups would miss.
  const auto& levels =
      levels_.get([](auto& into) { levelTable.all(into, by(&Level::mQuality, &Level::mCell, &Level::mLevel)); });
  return levels.at(config::keyOf(quality, cell, level));
}

void SouvenirData::getSouvenirComInfo(int id, SouvenirVo& souvenir) {
  if (const SouvenirVo* found = souvenirDic().at(id)) souvenir = *found;
}

// The level is named "at" so that it does not hide the method level(). If there is no such level,
// the record stays as it was.
void SouvenirData::getSouvenirInfo(int quality, int cell, int at, Level& record) {
  if (const Level* found = level(quality, cell, at)) record = *found;
}

// The starting record must have its quality, cell and total filled in. With totals of 100 at level
// 2 and 250 at level 4, going from 2 to 4 needs 150. An unknown target level gives 0.
int SouvenirData::getTotalProByLevel(const Level& from, int to) {
  const Level* found = level(from.getQuality(), from.getCell(), to);
  return found ? found->getTotal() - from.getTotal() : 0;
}

// This is the maximum over all qualities and cell counts together.
int SouvenirData::getMaxLevel() { return config::integer(Db::Cache, "select max(level) from common_souvenir_level"); }
