/*
 * Reads the challenges of the world cup and their awards. The main response is built up in a new
 * record, which replaces worldCupInfoVo only when the lists it needs are there. The challenges of
 * a single type go to the model's own pveDic, and a reset changes neither of the two.
 */
#include "Model/Countries/WorldCup/MatchesWorldCupInfoModel.h"

#include "Model/Readers/Lists.h"

namespace {

constexpr FieldOf<WorldCupPveVo> kChallenge[] = {FIELDS(WorldCupPveVo, Param, PveId, AtkScore, DefScore, Status)};

// Empties the dictionary first, so that challenges of an earlier response don't stay. The key is
// the entry's Param, not its place in the response.
void readChallenges(Dictionary<WorldCupPveVo>& into, const Json::Value& entries) {
  into.clear();
  readList(into, entries, kChallenge, &WorldCupPveVo::mParam);
}

// Skips ranks without goods, and types without ranks.
void readAwards(Dictionary<WorldCupAwardVo>& into, const Json::Value& entries) {
  static constexpr FieldOf<GoodsVo> kGoods[] = {
      {"type", &GoodsVo::mGoodsType}, {"id", &GoodsVo::mGoodsId}, {"num", &GoodsVo::mGoodsNum}};
  for (const Json::Value& entry : entries) {
    if (!member(entry, "rankList").isArray()) continue;
    const auto award = make<WorldCupAwardVo>();
    award->setType(integer(entry, "type"));
    for (const Json::Value& ranked : member(entry, "rankList")) {
      // Only the kind of value is tested: an empty array still gives a rank, with an empty
      // propArray.
      if (!member(ranked, "propList").isArray()) continue;
      const auto rank = make<WorldCupAwardPropVo>();
      rank->setRank(integer(ranked, "rank"));
      for (const Json::Value& goods : member(ranked, "propList")) {
        rank->propArray.push_back(make<GoodsVo>());
        read(*rank->propArray.back(), goods, kGoods);
      }
      award->rankDic.set(rank->getRank(), rank);
    }
    into.set(award->getType(), award);
  }
}

}  // namespace

void MatchesWorldCupInfoModel::onGetWorldCupInfo(const Json::Value& data) {
  static constexpr FieldOf<WorldCupInfoVo> kInfo[] = {
      FIELDS(WorldCupInfoVo, UserType, MaxMatchCount, ResetCount, MaxResetCount, MatchType, MatchStatus),
      {"remianCount", &WorldCupInfoVo::mRemainCount}};
  const auto info = make<WorldCupInfoVo>();
  read(*info, data, kInfo);
  // Leaving here keeps the previous worldCupInfoVo, as the new record isn't assigned yet.
  if (!hasList(data, "awardList")) return void(fail());
  readAwards(info->awardDic, member(data, "awardList"));
  // In any other status the list isn't required, and pveDic of the new record stays empty.
  if (info->getMatchStatus() == WorldCupInfoVo::kChallenges) {
    if (!hasList(data, "worldPveList")) return void(fail());
    readChallenges(info->pveDic, member(data, "worldPveList"));
  }
  worldCupInfoVo = info;
}

void MatchesWorldCupInfoModel::onGetWorldCupTiaozhanInfo(const Json::Value& data) {
  // Checked before readChallenges clears pveDic, so a response without the list leaves the old
  // challenges in place.
  if (!hasList(data, "worldPveList")) return void(fail());
  readChallenges(pveDic, member(data, "worldPveList"));
}

void MatchesWorldCupInfoModel::onGetWorldCupReset(const Json::Value& data) {
  static constexpr FieldOf<MatchesWorldCupInfoModel> kReset[] = {FIELDS(MatchesWorldCupInfoModel, Diamond, MatchCount)};
  read(*this, data, kReset);
}
