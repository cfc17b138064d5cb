/*
 * Turns a ranking's bands into awards, each with an id, a type and its goods.
 */
#include "Model/Readers/RankAwards.h"

#include "Net/BaseModel.h"

void readRankAwards(const Json::Value& bands, Dictionary<PeakAwardVo>& awards, const RankAwardsForm& form) {
  static constexpr FieldOf<PeakAwardVo> kBand[] = {FIELDS(PeakAwardVo, LastRank, TopRank)};
  awards.clear();
  readList(awards, bands, kBand);
  for (auto [place, award] : awards) {
    // With a firstId of 1, the award at place 0 gets id 1.
    award.setId(static_cast<int>(place) + form.firstId);
    award.setAwardType(form.awardType);
    Dictionary<GoodsExVo> goods;
    // The place is also the index of the award's band.
    BaseModel::parseCommonAward(member(bands[static_cast<Json::ArrayIndex>(place)], "propList"), goods);
    for (auto [index, one] : goods) award.awardPackage.goods.push_back(Ref<GoodsVo>(&one));
  }
}
