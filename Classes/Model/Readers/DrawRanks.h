#pragma once
#include "Data/Records/GoodsExVo.h"

// A place in the ranking of a draw, with what it wins.
struct BashenRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(int, Type)  // 0: nobody holds it
  FIELD(std::string, Name)
  FIELD(int, MatchCount)  // draws, or what they have brought
  Dictionary<GoodsExVo> awardList;
};

// By rank, in the answer's order.
void readDrawRanks(const Json::Value& places, Dictionary<BashenRankVo>& ranks);
