#pragma once
#include "Data/Records/PlayerRelationVo.h"
#include "Data/Table.h"

class PlayerRelation : public Reader<PlayerRelation> {
 public:
  void getInfoByRelationId(int relationId, PlayerRelationVo& relation);
  // Returns the name of the first equipment that has the relation id, or "".
  std::string getNameByRelationId1(int equipmentRelationId);
};
