#pragma once
#include "Data/Table.h"

// A group of the equipment collection, or one place of a group.
struct EquipAchieveVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, MinType)  // the group within the kind
  // Of a group:
  FIELD(std::string, BigName)
  FIELD(std::string, BigDesc)
  FIELD(int, BigAddType)
  FIELD(int, BigAddValue)
  FIELD(int, BigPropNum)
  FIELD(int, TotleNum)
  // Of a place:
  FIELD(int, Position)  // 1 to 4
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Icon)
  FIELD(int, EquipType)  // what must match the value: 1 the piece's definition, 2 its icon, 3 its relation
  FIELD(int, EquipValue)
  FIELD(int, EquipNum)  // the number that the piece must have
  FIELD(int, PropNum)
  FIELD(int, Active)
};

class CommonEquipCollectData : public Reader<CommonEquipCollectData> {
 public:
  using Rows = TextDictionary<EquipAchieveVo>;
  const Rows& getEquipCollectBigList();             // groups by kind-group
  void getEquipAchieveDic(int type, Rows& places);  // by kind-group-place
  void getAllCheckDic(Rows& places);                // by kind-group-place-number, with what is to be checked only

 private:
  config::Kept<Rows> groups_;
};
