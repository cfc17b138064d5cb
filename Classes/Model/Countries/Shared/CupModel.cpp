/*
 * Stores the responses for buying matches and for rankings in the model's own fields, and the new
 * diamond balance through storeBalances().
 */
#include "Model/Countries/Shared/CupModel.h"

#include "Model/Readers/Balances.h"

void CupModel::onBuyMatchCountCb(const Json::Value& data) {
  constexpr FieldOf<CupModel> kBought[] = {FIELDS(CupModel, MatchCount, BuyCount, BuyDiamond)};
  read(*this, data, kBought);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}

void CupModel::onGetRankListCb(const Json::Value& data) {
  constexpr FieldOf<CupModel> kOwn[] = {FIELDS(CupModel, MyRank, MyScore)};
  read(*this, data, kOwn);
  const Json::Value& ranks = member(data, "rankList");
  readList(rankDic, ranks, kCupRank);
  // The list is read without a key member, so each key is the index in rankList and leads back to
  // the entry for the values that kCupRank leaves out.
  for (auto [place, club] : rankDic) {
    const Json::Value& entry = ranks[static_cast<int>(place)];
    club.setPromotion(integer(entry, "matchRank"));
    parseCommonAward(member(entry, "propList"), club.propDic);
  }
}
