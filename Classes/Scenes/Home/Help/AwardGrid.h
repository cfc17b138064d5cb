#pragma once
#include "Data/Records/GoodsExVo.h"
#include "engine/ui/widgets.h"

inline constexpr float kAwardGridWidth = 405;

struct AwardGridStyle {
  bool showsCounts = true;
  bool byStars = false;  // cards and their fragments are summed up: the id is their number of stars
  float step = 125;      // between columns
};

// Goods in rows of three, as one row of a list.
Ref<Widget> awardGrid(const Dictionary<GoodsExVo>& goods, const AwardGridStyle& style = {});
