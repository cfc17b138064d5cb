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
  FIELD(std::string, OutPut)   // names of the places where the item can be obtained, separated by "@"
  FIELD(std::string, JumpTag)  // the jump tags of these places, such as "3-2@4-5" (Scenes/Common/Goods/GoodsSources.h)
  FIELD(int, SellStatus)       // 1: can be sold
  FIELD(int, SellPrice)
  FIELD(int, ParentTag)     // first number in the jump tag of the screen that shows the item: 4 for "4-5"
  FIELD(int, ChildTag)      // second number in this tag: 5
  FIELD(long long, BigNum)  // number of the item, if PropNum is 0
};

// The table of items. An item's id is in its column "type".
class Property : public Reader<Property> {
 public:
  void getPropertyByType(int itemId, PropertyVo& item);
  std::string getPropertyName(int itemId);
  void getPropertys(std::vector<Ref<PropertyVo>>& items);  // items that can be offered for exchange
  void getPropertysPrice(Dictionary<PropertyVo>& items);   // only items that can be sold, with their prices
};
