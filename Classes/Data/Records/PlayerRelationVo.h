#pragma once
#include "Data/Record.h"

// A relation of a player: with other players (type 1, partners are player ids) or with equipment (type 2, partners are
// the relation ids that equipment carries). The partners' and the attributes' names are filled by the card's relation
// list.
struct PlayerRelationVo : BaseObject {
  FIELD(int, RelationId)
  FIELD(std::string, Name)
  FIELD(int, Type)
  FIELD(int, Relation1Id)  // 0: no partner
  FIELD(std::string, Relation1Name)
  FIELD(int, Relation2Id)
  FIELD(std::string, Relation2Name)
  FIELD(int, Relation3Id)
  FIELD(std::string, Relation3Name)
  FIELD(int, Relation4Id)
  FIELD(std::string, Relation4Name)
  FIELD(int, Relation5Id)
  FIELD(std::string, Relation5Name)
  FIELD(int, AddType1)  // data item of the attribute
  FIELD(std::string, AddType1Name)
  FIELD(int, AddValue1)  // percentage points of the attribute
  FIELD(int, AddType2)
  FIELD(std::string, AddType2Name)
  FIELD(int, AddValue2)
};
