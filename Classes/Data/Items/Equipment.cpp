#include "Data/Items/Equipment.h"

#include "Data/Unknown.h"

namespace {

constexpr FieldOf<EquipmentInstanceVo> kInfo[] = {
    {"id", &EquipmentInstanceVo::mEid},
    FIELDS(EquipmentInstanceVo, Name, Desc),
    {"star", &EquipmentInstanceVo::mInitStar},
    FIELDS(EquipmentInstanceVo, Category, Image, Icon, LevelLimit, AddType1, AddBase1, AddValueType1, AddGrow1,
           AddType2, AddBase2, AddValueType2, AddGrow2, Road, Number, RelationId)};
constexpr FieldOf<EquipmentInstanceVo> kUpgrade[] = {{"id", &EquipmentInstanceVo::mEid},
                                                     FIELDS(EquipmentInstanceVo, Name, Number, AddType1, AddType2)};
constexpr FieldOf<EquipmentInstanceVo> kIcon[] = {{"id", &EquipmentInstanceVo::mEid},
                                                  FIELDS(EquipmentInstanceVo, Star, Icon, Name)};

constexpr const char* kTable = "common_equipment_info";
const Table<EquipmentInstanceVo> whole{Db::Equip, kTable, kInfo};
const Table<EquipmentInstanceVo> atlas{
    Db::Equip, kTable, Fields(kInfo).before(&EquipmentInstanceVo::mRelationId)};  // without the relation
const Table<EquipmentInstanceVo> upgrades{Db::Equip, kTable, kUpgrade};
const Table<EquipmentInstanceVo> icons{Db::Equip, kTable, kIcon};

}  // namespace

void Equipment::getEquipInfoById(int id, EquipmentInstanceVo& equipment) {
  if (!whole.one(equipment, "where id = ?", id)) return warnUnknown("piece of equipment", id);
  equipment.setStar(equipment.getInitStar());
}

void Equipment::getEquioUpgradeInfoById(int id, EquipmentInstanceVo& equipment) {
  upgrades.one(equipment, "where id = ?", id);
}

void Equipment::getEquipInfoByIcon(int icon, EquipmentInstanceVo& equipment) {
  icons.one(equipment, "where icon = ? limit 1", icon);
}

void Equipment::getAllEquipInfo(Dictionary<EquipmentInstanceVo>& all) {
  atlas.each(
      [&](const Ref<EquipmentInstanceVo>& equipment) {
        equipment->setStar(equipment->getInitStar());
        equipment->setLevel(1);
        all.set(equipment->getEid(), equipment);
      },
      "where produce_status = 1 order by sort asc");
}

int Equipment::getEquipInitStarById(int id) {
  return config::integer(Db::Equip, "select star from common_equipment_info where id = ?", id);
}
