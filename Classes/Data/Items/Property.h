#pragma once
#include "Data/Table.h"

// An item with its texts and its picture, and the number of it.
struct PropertyVo : BaseObject {
  FIELD(int, PropId)
  FIELD(int, PropNum)
  FIELD(int, PropType)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Icon)
  FIELD(int, Price)
  FIELD(int, Level)
  FIELD(int, Star)
  FIELD(int, ClickStatus)      // not 0: a tap on its icon shows the item's description
  FIELD(std::string, OutPut)   // where the item can be obtained
  FIELD(std::string, JumpTag)  // the screen to go to
  FIELD(int, SellStatus)       // 1: can be sold
  FIELD(int, SellPrice)
  FIELD(int, ParentTag)
  FIELD(int, ChildTag)
  FIELD(long long, BigNum)
};

// The table of items. An item's id is in its column "type".
class Property : public Reader<Property> {
 public:
  void getPropertyByType(int itemId, PropertyVo& item);
  std::string getPropertyName(int itemId);
  void getPropertys(std::vector<Ref<PropertyVo>>& items);  // items that can be offered for exchange
  void getPropertysPrice(Dictionary<PropertyVo>& items);   // only items that can be sold, with their prices
};
