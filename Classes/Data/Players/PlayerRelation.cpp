/*
 * Reads relations from the player database, and the names of relations that belong to equipment
 * from the equipment database.
 */
#include "Data/Players/PlayerRelation.h"

namespace {

// Digits don't start a new word in a column name: Relation1Id is read from relation1_id and
// AddType1 from add_type1.
constexpr FieldOf<PlayerRelationVo> kRelation[] = {FIELDS(PlayerRelationVo, RelationId, Name, Type, Relation1Id,
                                                          Relation2Id, Relation3Id, Relation4Id, Relation5Id, AddType1,
                                                          AddValue1, AddType2, AddValue2)};
const Table<PlayerRelationVo> relations{Db::Player, "common_player_relation", kRelation};

}  // namespace

void PlayerRelation::getInfoByRelationId(int relationId, PlayerRelationVo& relation) {
  relations.one(relation, "where relation_id = ?", relationId);
}

std::string PlayerRelation::getNameByRelationId1(int equipmentRelationId) {
  return config::text(Db::Equip, "select name from common_equipment_info where relation_id = ? limit 1",
                      equipmentRelationId);
}
