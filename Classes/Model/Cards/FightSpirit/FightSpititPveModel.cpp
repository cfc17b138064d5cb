/*
 * Keeps the challenge counts and groups the possible awards by grade. A purchase renews the counts
 * and the diamond price that infoCb has loaded, but leaves the awards alone.
 */
#include "Model/Cards/FightSpirit/FightSpititPveModel.h"

#include "Model/Readers/Balances.h"

void FightSpititPveModel::infoCb(const Json::Value& data) {
  setFreeCount(integer(data, "challengeCount"));
  setVipCount(integer(data, "shopCount"));
  setBuyDiamond(integer(data, "diamond"));
  setLevel(std::max(1, integer(data, "diffGrade")));
  awardDic.clear();
  for (const Json::Value& entry : list(data, "propList")) {
    const int grade = integer(entry, "index");
    // The group is made before the prop is checked, so a grade without a usable prop still has an
    // empty group.
    if (!awardDic.has(grade)) awardDic.set(grade, make<Dictionary<GoodsExVo>>());
    if (!member(entry, "prop").isObject()) continue;
    Json::Value single(Json::arrayValue);
    single.append(member(entry, "prop"));
    Dictionary<GoodsExVo> awards;
    parseCommonAward(single, awards);
    Dictionary<GoodsExVo>& group = *awardDic.at(grade);
    for (auto [place, award] : awards) {
      award.setLevel(integer(entry, "probability"));
      // Keys go on counting 1, 2, 3 over all entries of a grade, so later awards do not replace
      // earlier ones.
      group.set(group.count() + 1, Ref(&award));
    }
  }
}

void FightSpititPveModel::buyCb(const Json::Value& data) {
  setFreeCount(integer(data, "challengeCount"));
  setVipCount(integer(data, "shopCount"));
  setBuyDiamond(integer(data, "shopDiamong"));
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}
