/*
 * Serves the star and awakening steps of coaches from two kept dictionaries. Star rows are keyed
 * by quality and star, awakening rows by level, and the single lookups go through these
 * dictionaries instead of running their own queries. Pointers and references returned here lead to
 * the shared rows, so callers must treat them as read-only.
 */
#include "Data/Coaches/CoachGrow.h"

#include "engine/base/text.h"

namespace {

constexpr FieldOf<CoachGrowVo> kStar[] = {FIELDS(CoachGrowVo, Id, Star, NeedStar, StarName, AddType, AddValue)};
constexpr FieldOf<CoachAwakeVo> kAwakening[] = {FIELDS(CoachAwakeVo, Id, Level, NeedCount, LevelProp, TacticsValue)};
const Table<CoachGrowVo> starTable{Db::Player, "common_coach_grow", kStar};
const Table<CoachAwakeVo> awakeningTable{Db::Player, "common_coach_awaken", kAwakening};

}  // namespace

const TextDictionary<CoachGrowVo>& CoachGrow::stars() {
  // AddType holds the quality and comes first in the key, so star 2 of quality 4 is stored under
  // "4-2".
  return stars_.get([](auto& into) { starTable.all(into, by(&CoachGrowVo::mAddType, &CoachGrowVo::mStar)); });
}

void CoachGrow::getAllCoachGrow(TextDictionary<CoachGrowVo>& rows) {
  // Passes on references to the kept rows, not copies: a change made through rows would show up in
  // later lookups.
  for (auto [key, row] : stars()) rows.set(key, Ref(&row));
}

const CoachGrowVo* CoachGrow::getCoachGrowByStar(int star, int quality) {
  // The key order is the reverse of the parameter order; it must match the one used in stars().
  return stars().at(config::keyOf(quality, star));
}

int CoachGrow::getCoachGrowByStarAndQuality(int star, int quality) {
  const CoachGrowVo* row = getCoachGrowByStar(star, quality);
  return row ? row->getAddValue() : 0;
}

void CoachGrow::getCoachGrowByStarAndQuality(int star, int quality, CoachGrowVo& row) {
  // An unknown star leaves the caller's record unchanged, whereas the overload that returns a
  // number gives 0.
  if (const CoachGrowVo* found = getCoachGrowByStar(star, quality)) row = *found;
}

const Dictionary<CoachAwakeVo>& CoachGrow::getAllCoachAwake() {
  return awakenings_.get([](auto& into) {
    awakeningTable.each(
        [&](const Ref<CoachAwakeVo>& awakening) {
          const auto item = splitText(awakening->getLevelProp(), "-");
          // LevelProp "1203-5" gives a NeedPropNum of 5. Text that does not split into exactly two
          // parts sets no count.
          if (item.size() == 2) awakening->setNeedPropNum(toInt(item[1]));
          into.set(awakening->getLevel(), awakening);
        },
        "");
  });
}

const CoachAwakeVo* CoachGrow::getCoachAwakenByLevel(int level) { return getAllCoachAwake().at(level); }
