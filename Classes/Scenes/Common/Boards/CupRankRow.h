#pragma once
#include "Data/Records/NationRankVo.h"
#include "Scenes/Common/Goods/GoodsRow.h"

class Widget;

// Fills a row of "cupRankRow.json" in a RankBoard: the rankings whose first four places are large digits. Names and
// words are those of "worldcup2018.xml".
//   showCupRank(row, *ranks_[index], {.myRank = rank_, .prizesUpTo = 10, .goods = GoodsRow{.first = {370, 60}}});
//   showCupRank(row, *ranks_[index], {.myRank = rank_, .note = texts::worldcup2018("wp_tm_gear_group", "A", 3)});
struct CupRankStyle {
  int myRank = 0;
  int prizesUpTo = 0;       // who stands behind it has only taken part, and reads so; 0: all have places
  bool unranked = false;    // rank 0 has taken part too, and only its row says so in place of the name
  bool plainNames = false;  // without servers
  const char* score = "wp_tm_score";
  std::string note{};  // in place of goods
  std::optional<GoodsRow> goods{};
};
void showCupRank(Widget& row, const NationRankVo& club, const CupRankStyle& style);

// The row's place alone, for other layouts with the widgets "digits" and "place".
void showCupPlace(Widget& row, int rank, int lastInDigits = 4);
