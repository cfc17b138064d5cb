#pragma once
#include "Data/Records/GoodsExVo.h"

// A row of the rankings of the nation cup, the top match and the best world cup.
struct NationRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, Uid)
  FIELD(int, Sid)  // below 1: the rank is still free
  FIELD(int, Channel)
  FIELD(std::string, TeamName)
  FIELD(int, TeamIcon)
  FIELD(int, Score)
  FIELD(int, Promotion)     // above 0: the club goes on to the next stage
  FIELD(std::string, Desc)  // description of a country
  Dictionary<GoodsExVo> propDic;
};
using TopMatchRankVo = NationRankVo;
using BWCRankVo = NationRankVo;

// Some responses also have "matchRank", "desc" or the goods.
inline constexpr FieldOf<NationRankVo> kCupRank[] = {
    FIELDS(NationRankVo, Rank, Uid, Sid, Channel, TeamName, TeamIcon, Score)};
