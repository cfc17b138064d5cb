#pragma once

class Widget;
struct CapriceCardRankVo;

inline constexpr int kCapriceRanked = 20;  // number of ranks with prizes

// Shows rank, club and collection in a row of the current or the final ranking.
void showCapriceRank(Widget& row, const CapriceCardRankVo& place);
