#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

// Base of the pops that show two kinds of awards. After OK the board shrinks and disappears.
class HaomenGoodsPop : public Pop {
 public:
  HaomenGoodsPop(GoodsList first, GoodsList second) : first_(std::move(first)), second_(std::move(second)) {}

 protected:
  void setUpWith(std::string_view board);
  GoodsList first_, second_;

 private:
  void shrink();
};

// The day's awards, and a scrolling list of the extra ones.
class NewHaomenAwardPop : public HaomenGoodsPop {
 public:
  using HaomenGoodsPop::HaomenGoodsPop;
  bool init() override;

 private:
  void addExtras();
};

// For the older challenge: two rows of goods.
class HaomenAwardPop : public HaomenGoodsPop {
 public:
  using HaomenGoodsPop::HaomenGoodsPop;
  bool init() override;
};
