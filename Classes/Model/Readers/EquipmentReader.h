#pragma once
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/TeamRecords.h"

// Reads equipment from responses, for the club or for another squad. The lists replace the old ones.
//   readEquipment(list(data, "eqList"), store.equipmentDic, store.equipSoulDic);
//   readEquipRemoulds(list(data, "equipReformAtt"), store.equipRemouldDic);

// The soul's id, by the instance id of the piece that holds it, then by slot.
using SoulLinks = Dictionary<Dictionary<Box<long long>>>;

// Returns the table's piece with the entry's members. "more": members that only this response has.
Ref<EquipmentInstanceVo> readPiece(const Json::Value& entry, Fields<EquipmentInstanceVo> more = {});
void readEquipment(const Json::Value& entries, Dictionary<EquipmentInstanceVo>& pieces, SoulLinks& souls,
                   Fields<EquipmentInstanceVo> more = {});
void readEquipRemoulds(const Json::Value& entries, Dictionary<Dictionary<EquipRemouldVo>>& byPieceAndSlot);
