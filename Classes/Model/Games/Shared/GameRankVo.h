#pragma once
#include "Data/Records/GoodsExVo.h"

// A place in the ranking of a game, with what it wins.
struct GameRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, Uid)  // empty: nobody holds the place
  FIELD(std::string, TeamName)
  FIELD(int, Score)
  Dictionary<GoodsExVo> propDic;
};

// The places of an answer in its order; "prizes" is the member that holds the goods of each.
void readGameRanks(const Json::Value& places, const char* prizes, Dictionary<GameRankVo>& ranks);
