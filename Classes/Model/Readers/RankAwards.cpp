#include "Model/Readers/RankAwards.h"

#include "Net/BaseModel.h"

void readRankAwards(const Json::Value& bands, Dictionary<PeakAwardVo>& awards, int awardType) {
  static constexpr Field kBand[] = {FIELDS(PeakAwardVo, LastRank, TopRank)};
  awards.clear();
  readList(awards, bands, kBand);
  for (auto [place, award] : awards) {
    award.setId(static_cast<int>(place));
    award.setAwardType(awardType);
    Dictionary<GoodsExVo> goods;
    BaseModel::parseCommonAward(member(bands[award.getId()], "propList"), goods);
    for (auto [index, one] : goods) award.awardPackage.goods.push_back(Ref<GoodsVo>(&one));
  }
}
