#pragma once
#include "Model/Matches/Fierce/FierceRecords.h"
#include "engine/draw/sprite.h"

// The card of a level. It is called "level 1", "level 2" ...
class FierceLevelItem : public Node {
 public:
  explicit FierceLevelItem(const FierceLevelVo& level);
};
