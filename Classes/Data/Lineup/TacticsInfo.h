#pragma once
#include "Data/Table.h"

struct TacticsVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Type)
  FIELD(int, Restrain)    // the tactic that it counters
  FIELD(int, Restrained)  // the tactic that counters it
  FIELD(int, AddPosition)
  FIELD(int, Icon)
  FIELD(int, Prop)
  FIELD(std::string, PositionDesc)
  FIELD(std::string, FormationDesc)
  FIELD(int, AddType1)  // attribute and value of three bonuses
  FIELD(int, AddValue1)
  FIELD(int, AddType2)
  FIELD(int, AddValue2)
  FIELD(int, AddType3)
  FIELD(int, AddValue3)
};

class TacticsInfo : public Reader<TacticsInfo> {
 public:
  void getTacticsInfoById(int id, TacticsVo& tactic);
  void getTacticsListByType(int type, Dictionary<TacticsVo>& tactics);  // names, texts and icons only
};
