/*
 * Loads the counts, the price, the open grade and the possible awards of the campaign, and after a
 * purchase updates the counts, the price and the club's diamonds.
 */
#include "Model/Matches/SpiritCampaign/FightSpititPveModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/OneGoods.h"

void FightSpititPveModel::infoCb(const Json::Value& data) {
  setFreeCount(integer(data, "challengeCount"));
  setVipCount(integer(data, "shopCount"));
  setBuyDiamond(integer(data, "diamond"));
  // A grade of 0 or below becomes 1, so Level is at least 1 after a response.
  setLevel(std::max(1, integer(data, "diffGrade")));
  awardDic.clear();
  for (const Json::Value& entry : list(data, "propList")) {
    const int grade = integer(entry, "index");
    if (!awardDic.has(grade)) awardDic.set(grade, make<Dictionary<GoodsExVo>>());
    const Ref<GoodsExVo> award = readOneAward(member(entry, "prop"));
    if (!award) continue;
    award->setLevel(integer(entry, "probability"));
    Dictionary<GoodsExVo>& group = *awardDic.at(grade);
    // The numbers go on from the count: with two awards in the group, the next gets 3. Entries
    // that were skipped above leave no gap.
    group.set(group.count() + 1, award);
  }
}

void FightSpititPveModel::buyCb(const Json::Value& data) {
  setFreeCount(integer(data, "challengeCount"));
  setVipCount(integer(data, "shopCount"));
  // The price has another key here than in infoCb().
  setBuyDiamond(integer(data, "shopDiamong"));
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}
