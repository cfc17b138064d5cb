#pragma once
#include "Model/Readers/DrawRanks.h"
#include "Scenes/Common/Goods/GoodsRow.h"

// Fills a row of "drawRank.json", for rankings by the number of prize draws. "count" is the key of the text for this
// number in "activity.xml".
//   showDrawRank(row, *places_[index], "rankcount", {.first = {320, 45}, .width = 64, .step = 70, .origin = "2"});
void showDrawRank(Widget& row, const BashenRankVo& place, const char* count, const GoodsRow& goods);
