#pragma once
#include "Data/Records/GoodsExVo.h"

// A rank in the ranking of a draw, with its rewards.
struct BashenRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(int, Type)  // 0: the rank is empty
  FIELD(std::string, Name)
  FIELD(int, MatchCount)  // number of draws; in the ranking of the slot machine: the points won
  Dictionary<GoodsExVo> awardList;
};

// Reads a ranking, by rank, in the response's order.
void readDrawRanks(const Json::Value& places, Dictionary<BashenRankVo>& ranks);
