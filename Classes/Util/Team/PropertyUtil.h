#pragma once
#include <string>

#include "Util/Players/ScoreSort.h"
#include "engine/base/object.h"

class Node;
class TapItem;
struct GoodsVo;

// Goods of every kind: how they are shown, what the team has of them, and how lists order them.
class PropertyUtil : public Object, public ScoreSort {
 public:
  static PropertyUtil* getInstance();

  // The large card of a player, an honour player, a piece of equipment or a coach; none for others.
  Ref<TapItem> CreateBigProperty(int id, int goodsType, bool touchable);
  std::string getPropertyName(const GoodsVo& goods);

  // What a tap opens: the screen or pop of the thing that a widget carries as its user object.
  void showInfo(Node* widget);

  // An answer has granted or taken goods. Amounts change at once; lists are fetched again before they are shown.
  static void updateProperty(int goodsType, int goodsId, int goodsNum);
  static void updatePropertyDecrease(int goodsType, int goodsId, int goodsNum);

  static int getEquipScore(int star, int eid);
  static int getEquipScore(int wearerPosition, int star, int eid);  // worn pieces first
  static int getSaleEquiptScore(int star, int eid);                 // few stars first
  static int getCategoryEquipScore(bool selected, int star, int eid);
  static int getCategoryEquipScore(bool selected, int first, int star, int eid);
  static long long getTrasnferEquipScore(bool selected, int first, int star, int last, int eid);
};
