#pragma once
#include "Data/Table.h"

// The costs and conditions of a card's next star.
struct PlayerStarupCostVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, BaseStar3)
  FIELD(int, Star)
  FIELD(std::string, Prop)  // "item|count"
  FIELD(int, GoldNum)
  FIELD(int, MinPlayerLevel)
  FIELD(int, SkillLevel)
};

class PlayerStarupCost : public Reader<PlayerStarupCost> {
 public:
  void getPlayerStarupCost(int baseStar3, int star, PlayerStarupCostVo& cost);  // baseStar3: 0 or 1
};
