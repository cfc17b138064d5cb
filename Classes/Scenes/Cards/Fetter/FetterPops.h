#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

// Shows what a player has given in return for a gift, or what the new stage of his bond unlocks.
class FetterGiftPop : public Pop {
 public:
  explicit FetterGiftPop(GoodsList goods) : goods_(std::move(goods)) {}
  explicit FetterGiftPop(int stage) : stage_(stage) {}
  bool init() override;

 private:
  void addGoods();
  void addStage();
  GoodsList goods_;
  int stage_ = 0;
};

// Shows what a stage will unlock, in a small panel beside the level. A tap outside the panel closes it.
class FetterInfoPop : public Pop {
 public:
  explicit FetterInfoPop(int stage) : stage_(stage) {}
  bool init() override;

 private:
  int stage_;
};
