#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

// Base of the pops that show two kinds of awards; their OK lets the board shrink away.
class HaomenGoodsPop : public Pop {
 public:
  HaomenGoodsPop(GoodsList first, GoodsList second) : first_(std::move(first)), second_(std::move(second)) {}

 protected:
  void setUpWith(std::string_view board);
  GoodsList first_, second_;

 private:
  void shrink();
};

// The day's awards, and the extra ones in a list that scrolls.
class NewHaomenAwardPop : public HaomenGoodsPop {
 public:
  using HaomenGoodsPop::HaomenGoodsPop;
  bool init() override;

 private:
  void addExtras();
};

// Two rows of goods, of the older challenge.
class HaomenAwardPop : public HaomenGoodsPop {
 public:
  using HaomenGoodsPop::HaomenGoodsPop;
  bool init() override;
};
