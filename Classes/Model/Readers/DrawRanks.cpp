/*
 * Reads the places of a ranking with their awards. The dictionary is not cleared here, so earlier
 * places stay until their rank comes again.
 */
#include "Model/Readers/DrawRanks.h"

#include "Net/BaseModel.h"

void readDrawRanks(const Json::Value& places, Dictionary<BashenRankVo>& ranks) {
  constexpr FieldOf<BashenRankVo> kPlace[] = {FIELDS(BashenRankVo, Rank, Type, Name, MatchCount)};
  for (const Json::Value& entry : places) {
    const auto place = make<BashenRankVo>();
    read(*place, entry, kPlace);
    BaseModel::parseCommonAward(list(entry, "awardList"), place->awardList);
    ranks.set(place->getRank(), place);
  }
}
