#pragma once
#include "Data/Records/GoodsExVo.h"
#include "engine/ui/widgets.h"

inline constexpr float kAwardGridWidth = 405;

struct AwardGridStyle {
  bool showsCounts = true;
  bool byStars = false;  // cards and their fragments are combined by their number of stars, which is then the id
  float step = 125;      // distance between columns
};

// Returns goods in lines of three, as a single row for a list.
Ref<Widget> awardGrid(const Dictionary<GoodsExVo>& goods, const AwardGridStyle& style = {});
