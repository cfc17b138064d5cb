#pragma once
#include "Data/Table.h"

// Shards that can be combined into a player or a piece of equipment.
struct DebrisVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Type)      // only for player shards
  FIELD(int, DebrisId)  // only for player shards
  FIELD(int, Star)
  FIELD(int, NeedNum)
  FIELD(int, Icon)             // only for equipment shards
  FIELD(std::string, EquipId)  // the equipment that the shards make
};

class DebrisData : public Reader<DebrisData> {
 public:
  void getDebrisInfoById(int id, DebrisVo& debris);       // player shards
  void getEquipInfoByDebrisId(int id, DebrisVo& debris);  // equipment shards
};
