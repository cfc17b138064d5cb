#pragma once
#include "Data/Table.h"

// Shards that combine into a player or into a piece of equipment.
struct DebrisVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Type)      // of player shards
  FIELD(int, DebrisId)  // of player shards
  FIELD(int, Star)
  FIELD(int, NeedNum)
  FIELD(int, Icon)             // of equipment shards
  FIELD(std::string, EquipId)  // what equipment shards make
};

class DebrisData : public Reader<DebrisData> {
 public:
  void getDebrisInfoById(int id, DebrisVo& debris);       // player shards
  void getEquipInfoByDebrisId(int id, DebrisVo& debris);  // equipment shards
};
