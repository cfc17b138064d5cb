#pragma once

class Widget;
struct CapriceCardRankVo;

inline constexpr int kCapriceRanked = 20;  // places that win something

// Rank, club and collection in a row of either ranking.
void showCapriceRank(Widget& row, const CapriceCardRankVo& place);
