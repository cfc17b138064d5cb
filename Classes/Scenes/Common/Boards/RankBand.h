#pragma once
#include "Data/Records/PeakRankVo.h"
#include "engine/scene/geometry.h"

class Widget;

// Positions in a row that shows a range of ranks and what it wins. showRankBand() fills rows of "rankBand.json". If
// "origin" is given, a tap on a prize shows its description, as in GoodsRow.
//   showRankBand(row, *awards_.at(index), "4-5");
// Other layouts need the widgets "cup", "before", "ranks" and "after". In "rankLine.json" the goods are behind the
// ranks:
//   showRankBand(row, *awards_.at(index), "0-0", kRankLine);
struct RankBandPlaces {
  float single = 36;   // x of a single rank without a cup
  Vec goods{138, 54};  // position of the first goods
};
inline constexpr RankBandPlaces kRankLine{.single = 26, .goods = {240, 60}};
void showRankBand(Widget& row, const PeakAwardVo& award, const char* origin = nullptr,
                  const RankBandPlaces& places = {});

// The caption of a range of ranks.
struct RankBandCaption {
  std::string ranks;    // "/" is drawn as a dash
  int cup = 0;          // cup for this rank; 0: no cup
  bool beyond = false;  // stands for all ranks behind this one

  static constexpr int kOpen = -1;  // a last rank that stands for an open end
  static RankBandCaption of(int topRank, int lastRank);
  bool operator==(const RankBandCaption&) const = default;
};
