#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

// What the opening gift has brought, and what luck says to it.
class ActivityOpeningGiftAwardPop : public Pop {
 public:
  ActivityOpeningGiftAwardPop(const GoodsList& awards, const std::string& luck) : awards_(awards), luck_(luck) {}
  bool init() override;

 private:
  GoodsList awards_;
  std::string luck_;
};
