#pragma once
#include "Data/Records/NationRankVo.h"
#include "Scenes/Common/Goods/GoodsRow.h"

class Widget;

// The look of a row of "cupRankRow.json" in a RankBoard, for rankings whose first four ranks have large digits. The
// texts come from "worldcup2018.xml".
//   showCupRank(row, *ranks_[index], {.myRank = rank_, .prizesUpTo = 10, .goods = GoodsRow{.first = {370, 60}}});
//   showCupRank(row, *ranks_[index], {.myRank = rank_, .note = texts::worldcup2018("wp_tm_gear_group", "A", 3)});
struct CupRankStyle {
  int myRank = 0;
  int prizesUpTo = 0;  // last rank with a prize; the ranks behind it are replaced by "took part". 0: shows all ranks
  // false: every row with "took part" has a text instead of the club's name. true: clubs with rank 0 took part, too,
  // and only their rows have this text.
  bool unranked = false;
  bool plainNames = false;  // names without the server
  const char* score = "wp_tm_score";
  std::string note{};  // instead of goods
  std::optional<GoodsRow> goods{};
};
void showCupRank(Widget& row, const NationRankVo& club, const CupRankStyle& style);

// Shows only the rank, for other layouts with the widgets "digits" and "place".
void showCupPlace(Widget& row, int rank, int lastInDigits = 4);
