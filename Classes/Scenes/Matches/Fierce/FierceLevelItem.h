#pragma once
#include "Model/Matches/Fierce/FierceRecords.h"
#include "engine/draw/sprite.h"

// The card of a level. Its name is "level 1", "level 2" and so on.
class FierceLevelItem : public Node {
 public:
  explicit FierceLevelItem(const FierceLevelVo& level);
};
