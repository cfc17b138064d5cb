#pragma once
#include <string>

#include "Util/Players/ScoreSort.h"
#include "engine/base/object.h"

struct EquipmentInstanceVo;

// Goods of every kind: what the team has of them, and how lists order them.
class PropertyUtil : public Object, public ScoreSort {
 public:
  static PropertyUtil* getInstance();

  // An answer has granted or taken goods. Amounts change at once; lists are fetched again before they are shown.
  static void updateProperty(int goodsType, int goodsId, int goodsNum);
  static void updatePropertyDecrease(int goodsType, int goodsId, int goodsNum);
  // Equipment has come, this piece or a new list of all: the showroom's dot tells what its collection can use.
  static void equipmentHasCome(const EquipmentInstanceVo* piece = nullptr);

  static int getEquipScore(int star, int eid);
  static int getEquipScore(int wearerPosition, int star, int eid);  // worn pieces first
  static int getSaleEquiptScore(int star, int eid);                 // few stars first
  static int getCategoryEquipScore(bool selected, int star, int eid);
  static int getCategoryEquipScore(bool selected, int first, int star, int eid);
  static long long getTrasnferEquipScore(bool selected, int first, int star, int last, int eid);
};
