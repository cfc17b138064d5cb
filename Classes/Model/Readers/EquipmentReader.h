#pragma once
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/TeamRecords.h"

// Equipment out of answers, for the club or for another squad; the lists come in place of what was there.
//   readEquipment(list(data, "eqList"), store.equipmentDic, store.equipSoulDic);
//   readEquipRemoulds(list(data, "equipReformAtt"), store.equipRemouldDic);

using SoulLinks = Dictionary<Dictionary<Box<long long>>>;  // host's instance id, then slot: the soul's id

// The table's definition with the entry's members; "more" are members that only this answer has.
Ref<EquipmentInstanceVo> readPiece(const Json::Value& entry, Fields<EquipmentInstanceVo> more = {});
void readEquipment(const Json::Value& entries, Dictionary<EquipmentInstanceVo>& pieces, SoulLinks& souls,
                   Fields<EquipmentInstanceVo> more = {});
void readEquipRemoulds(const Json::Value& entries, Dictionary<Dictionary<EquipRemouldVo>>& byPieceAndSlot);
