#include "Data/Items/DebrisData.h"

#include "Data/Unknown.h"

namespace {

constexpr FieldOf<DebrisVo> kPlayer[] = {FIELDS(DebrisVo, Id, Name, Desc, Type, DebrisId, Star, NeedNum)};
constexpr FieldOf<DebrisVo> kEquip[] = {FIELDS(DebrisVo, Id, Name, Desc, Icon, EquipId, Star, NeedNum)};
const Table<DebrisVo> players{Db::Player, "common_debris_info", kPlayer};
const Table<DebrisVo> equipment{Db::Equip, "common_equip_debris_info", kEquip};

}  // namespace

void DebrisData::getDebrisInfoById(int id, DebrisVo& debris) {
  if (!players.one(debris, "where id = ?", id)) warnUnknown("player's shards", id);
}
void DebrisData::getEquipInfoByDebrisId(int id, DebrisVo& debris) {
  if (!equipment.one(debris, "where id = ?", id)) warnUnknown("equipment's shards", id);
}
