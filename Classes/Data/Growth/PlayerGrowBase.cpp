/*
 * Reads the base growth of cards and the level, star and gradation tables by which honour players
 * are reinforced. The level records are held in levels_ and serve both the full list and the
 * lookup of one level. The other lists and the checks for existence query the database on each
 * call.
 */
#include "Data/Growth/PlayerGrowBase.h"

namespace {

using Base = PlayerGrowBaseVo;
// Both lists read the same table. This one fills Value and leaves HonorVal alone, and kHonour does
// the reverse, so a record from one query must not be used for the other's value.
constexpr FieldOf<PlayerGrowBaseVo> kValue[] = {FIELDS(PlayerGrowBaseVo, Id, Type, Star, Gradation),
                                                {"grow_value", &Base::mValue}};
constexpr FieldOf<PlayerGrowBaseVo> kHonour[] = {FIELDS(PlayerGrowBaseVo, Id, Type, Star, Gradation, HonorVal)};
const Table<Base> growth{Db::Player, "common_player_grow_base", kValue};
const Table<Base> honour{Db::Player, "common_player_grow_base", kHonour};

constexpr FieldOf<HorReinforceLevelVo> kPlayerGrowBaseLevelFields[] = {
    FIELDS(HorReinforceLevelVo, Id, Level),
    {"add_val", &HorReinforceLevelVo::mAddValue},
    FIELDS(HorReinforceLevelVo, Ratio),
    {"level_prop", &HorReinforceLevelVo::mLevelPop},
    {"breach_prop", &HorReinforceLevelVo::mBreachPop}};
const Table<HorReinforceLevelVo> levelTable{Db::Player, "common_honor_player_level", kPlayerGrowBaseLevelFields};

// The columns cur_level and next_level hold the level limits, and are mapped by hand because the
// fields have other names.
constexpr FieldOf<HorReinforceStarVo> kPlayerGrowBaseStarFields[] = {
    FIELDS(HorReinforceStarVo, Id, Star, NextStar, Condition),
    {"cur_level", &HorReinforceStarVo::mMaxLevel},
    {"next_level", &HorReinforceStarVo::mNextMaxLevel}};
const Table<HorReinforceStarVo> playerGrowBaseStars{Db::Player, "common_honor_player_star", kPlayerGrowBaseStarFields};

constexpr FieldOf<HorAdvancedVo> kAdvanced[] = {
    FIELDS(HorAdvancedVo, Id, Gradation, NextGradation, FailGradation, Prob, LevelProp, BreachProp)};
const Table<HorAdvancedVo> gradations{Db::Player, "common_honor_player_gradation", kAdvanced};

// Both base dictionaries share this key: type 3, star 5 and gradation 2 give "3-5-2".
const auto typeStarGradation = by(&Base::mType, &Base::mStar, &Base::mGradation);

}  // namespace

void PlayerGrowBase::getAllPlayerGrowBase(TextDictionary<Base>& bases) { growth.all(bases, typeStarGradation); }
void PlayerGrowBase::getAllHonourPlayerStarBase(TextDictionary<Base>& bases) { honour.all(bases, typeStarGradation); }

const Dictionary<HorReinforceLevelVo>& PlayerGrowBase::levels() {
  return levels_.get([](auto& levels) { levelTable.all(levels, &HorReinforceLevelVo::mLevel); });
}

void PlayerGrowBase::getAllHonourPlayerLevel(Dictionary<HorReinforceLevelVo>& all) {
  // Only the dictionary belongs to the caller. The records are the ones in levels_, so a change to
  // one would also show up in getHonourPlayerLevelData.
  for (auto [level, data] : levels()) all.set(level, Ref(&data));
}

void PlayerGrowBase::getHonourPlayerLevelData(int level, HorReinforceLevelVo& data) {
  // The caller gets a copy that it may change. An unknown level leaves its data as it was.
  if (const HorReinforceLevelVo* found = levels().at(level)) data = *found;
}

void PlayerGrowBase::getAllHonourPlayerStar(Dictionary<HorReinforceStarVo>& all) {
  playerGrowBaseStars.all(all, &HorReinforceStarVo::mStar);
}

void PlayerGrowBase::getAllHonourPlayerAdvanced(TextDictionary<HorAdvancedVo>& all) {
  gradations.all(all, [](const HorAdvancedVo& entry) {
    // Gradation 2003 becomes "2-3". Step 0 is kept, so 2000 becomes "2-0" and not "2-1"; a caller
    // that looks up step 1 has to apply withStep first.
    return config::keyOf(entry.getGradation() / kStepsPerStage, entry.getGradation() % kStepsPerStage);
  });
}

bool PlayerGrowBase::getHonourPlayerByLevel(int level) {
  // Asks the table directly, so the check does not need the records in levels_.
  return config::integer(Db::Player, "select count(*) from common_honor_player_level where level = ?", level) > 0;
}

bool PlayerGrowBase::getHonourPlayerByStar(int star) {
  return config::integer(Db::Player, "select count(*) from common_honor_player_star where star = ?", star) > 0;
}

bool PlayerGrowBase::getHonourPlayerByAdv(int gradation) {
  // Expects the combined number, such as 2003 for step 3 of stage 2.
  return config::integer(Db::Player, "select count(*) from common_honor_player_gradation where gradation = ?",
                         gradation) > 0;
}
