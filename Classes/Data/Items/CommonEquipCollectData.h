#pragma once
#include "Data/Table.h"

// A set of the equipment collection, or one position of a set.
struct EquipAchieveVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, MinType)  // number of the set within its kind
  // Fields of a set:
  FIELD(std::string, BigName)
  FIELD(std::string, BigDesc)
  FIELD(int, BigAddType)
  FIELD(int, BigAddValue)
  FIELD(int, BigPropNum)  // collection points of the set
  FIELD(int, TotleNum)
  // Fields of a position:
  FIELD(int, Position)  // 1 to 4
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Icon)
  FIELD(int, EquipType)  // what must be equal to EquipValue: 1 the piece's definition, 2 its icon, 3 its relation
  FIELD(int, EquipValue)
  FIELD(int, EquipNum)  // the Number that the piece must have
  FIELD(int, PropNum)   // collection points of the position
  FIELD(int, Active)
};

class CommonEquipCollectData : public Reader<CommonEquipCollectData> {
 public:
  using Rows = TextDictionary<EquipAchieveVo>;
  const Rows& getEquipCollectBigList();             // sets by "kind-set"
  void getEquipAchieveDic(int type, Rows& places);  // by "kind-set-position"
  void getAllCheckDic(Rows& places);  // by "kind-set-position-number"; only the fields needed for checking a piece

 private:
  config::Kept<Rows> groups_;
};
