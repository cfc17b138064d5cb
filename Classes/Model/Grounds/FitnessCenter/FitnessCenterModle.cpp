/*
 * Turns the responses to a level-up and to a ranking request into the model's public fields. Both
 * ranking commands share onGetRankCb, so whichever answers fills the same rankDic, own rank and
 * own level.
 */
#include "Model/Grounds/FitnessCenter/FitnessCenterModle.h"

#include "Data/Names/Items.h"
#include "Model/Readers/Balances.h"
#include "Model/Readers/RankAwards.h"
#include "Model/Readers/Totals.h"

void FitnessCenterModle::onFCLevelUpCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  for (const Json::Value& prop : list(data, "propList"))
    if (integer(prop, "id") == item::kFitness) proNum = totalIn(prop, "num");
  // An entry for which totalIn finds no grade leaves the stored level as it was.
  for (const Json::Value& item : list(data, "infoList"))
    if (const std::optional<int> level = totalIn(item, "grade"))
      fcLevelDic.set(integer(item, "type"), make<Box<int>>(*level));
}

void FitnessCenterModle::onGetRankCb(const Json::Value& data) {
  static constexpr FieldOf<PeakRankVo> kRank[] = {FIELDS(PeakRankVo, Uid, Icon, Channel),
                                                  {"nickName", &PeakRankVo::mTeamName},
                                                  {"serverId", &PeakRankVo::mSid},
                                                  {"ranking", &PeakRankVo::mPeakNum}};
  setMyRank(integer(data, "myRank"));
  setMyLevel(integer(data, "myLevel"));
  for (const Json::Value& entry : list(data, "rankList")) {
    // The rank comes from the entry's place, as "ranking" goes to mPeakNum: with rankDic empty at
    // the start, the first entry gets 0 + 1 = 1 and the second 2.
    const int rank = rankDic.count() + 1;
    PeakRankVo& row = rankDic.need(rank);
    read(row, entry, kRank);
    row.setRank(rank);
  }
  readRankAwards(member(data, "succList"), awardDic);
}
