#pragma once
#include "Data/Records/GoodsExVo.h"

// A rank in the ranking of a game, with its prizes.
struct GameRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, Uid)  // empty: nobody holds this rank
  FIELD(std::string, TeamName)
  FIELD(int, Score)
  Dictionary<GoodsExVo> propDic;
};

// Reads a ranking in the order of the response. "prizes" names the member that holds the goods of each rank.
void readGameRanks(const Json::Value& places, const char* prizes, Dictionary<GameRankVo>& ranks);
