#pragma once
#include "Data/Records/PeakRankVo.h"
#include "engine/scene/geometry.h"

class Widget;

// Fills a row of "rankBand.json": a band of ranks and what it wins. A tap tells what the prizes are, if their "origin"
// is given, as in GoodsRow.
//   showRankBand(row, *awards_.at(index), "4-5");
// Other rows need the widgets "cup", "before", "ranks" and "after". In "rankLine.json" the goods stand behind the
// ranks:
//   showRankBand(row, *awards_.at(index), "0-0", kRankLine);
struct RankBandPlaces {
  float single = 36;   // where one rank without a cup begins
  Vec goods{138, 54};  // the first one
};
inline constexpr RankBandPlaces kRankLine{.single = 26, .goods = {240, 60}};
void showRankBand(Widget& row, const PeakAwardVo& award, const char* origin = nullptr,
                  const RankBandPlaces& places = {});

// How such a band is headed.
struct RankBandCaption {
  std::string ranks;    // the strip draws its "/" as a dash
  int cup = 0;          // of that place; 0: none
  bool beyond = false;  // everybody behind this rank

  static constexpr int kOpen = -1;  // as a last rank
  static RankBandCaption of(int topRank, int lastRank);
  bool operator==(const RankBandCaption&) const = default;
};
