#pragma once
#include "Data/Table.h"

// An item with what is shown of it, and how many of it there are.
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
  FIELD(int, ClickStatus)      // can be tapped to use it
  FIELD(std::string, OutPut)   // where it can be had
  FIELD(std::string, JumpTag)  // the screen to go to
  FIELD(int, SellStatus)       // 1: can be sold
  FIELD(int, SellPrice)
  FIELD(int, ParentTag)
  FIELD(int, ChildTag)
  FIELD(long long, BigNum)
};

// The table of items. They are known by its column "type".
class Property : public Reader<Property> {
 public:
  void getPropertyByType(int itemId, PropertyVo& item);
  std::string getPropertyName(int itemId);
  void getPropertys(std::vector<Ref<PropertyVo>>& items);  // those that can be offered for exchange
  void getPropertysPrice(Dictionary<PropertyVo>& items);   // the prices of those that can be sold
};
