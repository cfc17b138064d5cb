#include "Data/Items/FetterGiftData.h"

namespace {

constexpr FieldOf<PlayerFetterGiftVo> kGift[] = {FIELDS(PlayerFetterGiftVo, Id, PropId, Exp, Num, DecayNum)};
const Table<PlayerFetterGiftVo> gifts{Db::Cache, "common_player_fetter_gift", kGift};

constexpr const char* kLevels = "common_player_fetter_favor_level";
constexpr FieldOf<PlayerFetterVo> kFetterGiftLevelFields[] = {FIELDS(PlayerFetterVo, Id, Level, Exp, FetterLevel,
                                                                     FetterDesc, PropBonusAll, PropBonusSingle,
                                                                     OtherBonus, BreakProp, BreakNum)};
constexpr FieldOf<PlayerFetterVo> kBreak[] = {
    FIELDS(PlayerFetterVo, Level, Exp, PropBonusAll, PropBonusSingle, FetterLevel)};
constexpr FieldOf<PlayerFetterVo> kStage[] = {FIELDS(PlayerFetterVo, FetterDesc, FetterLevel, Level)};
constexpr FieldOf<PlayerFetterVo> kBonus[] = {FIELDS(PlayerFetterVo, PropBonusAll, PropBonusSingle, OtherBonus)};
const Table<PlayerFetterVo> levels{Db::Cache, kLevels, kFetterGiftLevelFields}, breaks{Db::Cache, kLevels, kBreak},
    stages{Db::Cache, kLevels, kStage}, bonuses{Db::Cache, kLevels, kBonus},
    reached{Db::Cache, kLevels, Fields(kBreak).before(&PlayerFetterVo::mFetterLevel)};

}  // namespace

const IntDictionary& FetterGiftData::getOtherBonumsData() {
  return otherBonuses_.get([](auto& bonuses) {
    config::integers(Db::Cache, bonuses,
                     "select level, other_bonus from common_player_fetter_favor_level where other_bonus > 0");
  });
}

int FetterGiftData::getFetterAdd(int level) { return level > 0 ? numberIn(getOtherBonumsData().at(level)) : 0; }

void FetterGiftData::getAllFetterGiftData(Dictionary<PlayerFetterGiftVo>& all) {
  all.clear();
  gifts.all(all, &PlayerFetterGiftVo::mPropId, "order by exp asc");
}

int FetterGiftData::getCurExpByLevel(int level) {
  if (level < 0) return 0;
  return config::integer(Db::Cache, "select exp from common_player_fetter_favor_level where level = ?", level);
}

void FetterGiftData::getPlayerFetterDataByLevel(int level, PlayerFetterVo& bond) {
  levels.one(bond, "where level = ?", level);
}

void FetterGiftData::getNextExpByFetterLevel(int level, PlayerFetterVo& bond) {
  breaks.one(bond, "where break_num > 0 and level >= ? order by level asc limit 1", level);
}

void FetterGiftData::getNextFetterNameByFetterLevel(int stage, PlayerFetterVo& bond) {
  stages.one(bond, "where fetter_level = ? order by level asc limit 1", stage);
}

void FetterGiftData::getCurFetterDataByLevel(int level, PlayerFetterVo& bond) {
  if (level > 0) bonuses.one(bond, "where level = ?", level);
}

void FetterGiftData::getCanMaxLevelExpByExp(int favour, PlayerFetterVo& bond) {
  reached.one(bond, "where exp <= ? order by level desc limit 1", favour);
}

void FetterGiftData::getCanMaxLevelExpByExpNext(int favour, PlayerFetterVo& bond) {
  reached.one(bond, "where exp > ? order by level asc limit 1", favour);
}
