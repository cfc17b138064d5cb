#pragma once
#include <string>

#include "Util/Players/ScoreSort.h"
#include "engine/base/object.h"

struct EquipmentInstanceVo;

// Adds and removes goods of every kind, and computes the scores by which lists sort them.
class PropertyUtil : public Object, public ScoreSort {
 public:
  static PropertyUtil* getInstance();

  // Call these when a response has granted or taken goods. Amounts change at once; lists are loaded again before they
  // are shown.
  static void updateProperty(int goodsType, int goodsId, int goodsNum);
  static void updatePropertyDecrease(int goodsType, int goodsId, int goodsNum);
  // Call it when the club has got a piece of equipment, or with null when the whole list was loaded again. Updates the
  // showroom's red dot, which shows whether the collection of equipment can use a piece.
  static void equipmentHasCome(const EquipmentInstanceVo* piece = nullptr);

  static int getEquipScore(int star, int eid);
  static int getEquipScore(int wearerPosition, int star, int eid);  // worn pieces have higher scores
  static int getSaleEquiptScore(int star, int eid);                 // pieces with few stars have higher scores
  static int getCategoryEquipScore(bool selected, int star, int eid);
  static int getCategoryEquipScore(bool selected, int first, int star, int eid);
  static long long getTrasnferEquipScore(bool selected, int first, int star, int last, int eid);
};
