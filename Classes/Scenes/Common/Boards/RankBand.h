#pragma once
#include "Data/Records/PeakRankVo.h"

class Widget;

// Fills a row of "rankBand.json": a band of ranks and what it wins. "origin" is as in GoodsRow.
void showRankBand(Widget& row, const PeakAwardVo& award, const char* origin);

// How such a band is headed.
struct RankBandCaption {
  std::string ranks;    // the strip draws its "/" as a dash
  int cup = 0;          // of that place; 0: none
  bool beyond = false;  // everybody behind this rank

  static RankBandCaption of(int topRank, int lastRank);
  bool operator==(const RankBandCaption&) const = default;
};
