#pragma once
#include "Data/Table.h"

// What consuming or selling a card of one level and star gives.
struct CardProvideVo : BaseObject {
  FIELD(int, Level)
  FIELD(int, Star)
  FIELD(int, Exp)
  FIELD(int, Price)
};

class PlayerLevelExp : public Reader<PlayerLevelExp> {
 public:
  int getExpByLevelAndStar(int level, int star);
  int getPriceByLevelAndStar(int level, int star);
  void getProvideList(TextDictionary<CardProvideVo>& cards);  // by "level-star"
};
