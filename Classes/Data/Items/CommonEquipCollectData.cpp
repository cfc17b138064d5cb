#include "Data/Items/CommonEquipCollectData.h"

namespace {

using Vo = EquipAchieveVo;
constexpr Field kGroup[] = {FIELDS(EquipAchieveVo, Id, Type, MinType),
                            {"name", &Vo::mBigName},
                            {"desc", &Vo::mBigDesc},
                            {"add_type", &Vo::mBigAddType},
                            {"add_value", &Vo::mBigAddValue},
                            {"prop_num", &Vo::mBigPropNum},
                            {"num", &Vo::mTotleNum}};
constexpr Field kPlace[] = {
    FIELDS(EquipAchieveVo, Id, Type, MinType, Position, Name, Desc, Icon, EquipType, EquipValue, EquipNum, PropNum)};
constexpr Field kCheck[] = {FIELDS(EquipAchieveVo, Type, MinType, Position, EquipNum, EquipType, EquipValue)};
const Table<Vo> groupTable{Db::Cache, "common_equip_collect_add", kGroup};
const Table<Vo> places{Db::Cache, "common_equip_collect_add_position", kPlace};
const Table<Vo> checks{Db::Cache, "common_equip_collect_add_position", kCheck};

}  // namespace

const CommonEquipCollectData::Rows& CommonEquipCollectData::getEquipCollectBigList() {
  return groups_.get([](Rows& groups) { groupTable.all(groups, by(&Vo::mType, &Vo::mMinType)); });
}

void CommonEquipCollectData::getEquipAchieveDic(int type, Rows& all) {
  places.all(all, by(&Vo::mType, &Vo::mMinType, &Vo::mPosition), "where type = ?", type);
}

void CommonEquipCollectData::getAllCheckDic(Rows& all) {
  checks.all(all, by(&Vo::mType, &Vo::mMinType, &Vo::mPosition, &Vo::mEquipNum));
}
