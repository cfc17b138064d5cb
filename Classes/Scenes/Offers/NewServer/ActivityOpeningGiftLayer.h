#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

// The goods of the opening gift, with a text about the player's luck.
class ActivityOpeningGiftAwardPop : public Pop {
 public:
  ActivityOpeningGiftAwardPop(const GoodsList& awards, const std::string& luck) : awards_(awards), luck_(luck) {}
  bool init() override;

 private:
  GoodsList awards_;
  std::string luck_;
};
