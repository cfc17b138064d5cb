/*
 * Builds a ranking in two passes: readList fills the plain fields, then each key, being the
 * entry's index in the JSON array, finds that rank's goods.
 */
#include "Model/Games/Shared/GameRankVo.h"

#include "Net/BaseModel.h"

void readGameRanks(const Json::Value& places, const char* prizes, Dictionary<GameRankVo>& ranks) {
  constexpr FieldOf<GameRankVo> kPlace[] = {FIELDS(GameRankVo, Rank, Uid, TeamName, Score)};
  ranks.clear();
  readList(ranks, places, kPlace);
  for (auto [place, rank] : ranks)
    BaseModel::parseCommonAward(list(places[static_cast<int>(place)], prizes), rank.propDic);
}
