#include "Data/Items/CommonEquipCollectData.h"

namespace {

constexpr FieldOf<EquipAchieveVo> kGroup[] = {
    FIELDS(EquipAchieveVo, Id, Type, MinType),    {"name", &EquipAchieveVo::mBigName},
    {"desc", &EquipAchieveVo::mBigDesc},          {"add_type", &EquipAchieveVo::mBigAddType},
    {"add_value", &EquipAchieveVo::mBigAddValue}, {"prop_num", &EquipAchieveVo::mBigPropNum},
    {"num", &EquipAchieveVo::mTotleNum}};
constexpr FieldOf<EquipAchieveVo> kPlace[] = {
    FIELDS(EquipAchieveVo, Id, Type, MinType, Position, Name, Desc, Icon, EquipType, EquipValue, EquipNum, PropNum)};
constexpr FieldOf<EquipAchieveVo> kCheck[] = {
    FIELDS(EquipAchieveVo, Type, MinType, Position, EquipNum, EquipType, EquipValue)};
const Table<EquipAchieveVo> groupTable{Db::Cache, "common_equip_collect_add", kGroup};
const Table<EquipAchieveVo> places{Db::Cache, "common_equip_collect_add_position", kPlace};
const Table<EquipAchieveVo> checks{Db::Cache, "common_equip_collect_add_position", kCheck};

}  // namespace

const CommonEquipCollectData::Rows& CommonEquipCollectData::getEquipCollectBigList() {
  return groups_.get(
      [](Rows& groups) { groupTable.all(groups, by(&EquipAchieveVo::mType, &EquipAchieveVo::mMinType)); });
}

void CommonEquipCollectData::getEquipAchieveDic(int type, Rows& all) {
  places.all(all, by(&EquipAchieveVo::mType, &EquipAchieveVo::mMinType, &EquipAchieveVo::mPosition), "where type = ?",
             type);
}

void CommonEquipCollectData::getAllCheckDic(Rows& all) {
  checks.all(all, by(&EquipAchieveVo::mType, &EquipAchieveVo::mMinType, &EquipAchieveVo::mPosition,
                     &EquipAchieveVo::mEquipNum));
}
