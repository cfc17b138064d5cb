#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

// What a player gave in return for a gift, or what the stage that his bond has reached unlocks.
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

// What a stage will unlock, in a small panel at the level display. A tap beside it closes it.
class FetterInfoPop : public Pop {
 public:
  explicit FetterInfoPop(int stage) : stage_(stage) {}
  bool init() override;

 private:
  int stage_;
};
