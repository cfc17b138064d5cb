/*
 * Reads a ranking and puts its clubs in order of rank, whatever their order in the response.
 */
#include "Model/Readers/AchieveRanks.h"

#include <map>

void AchieveRanksModel::onGetRankInfoCb(const Json::Value& data) {
  static constexpr FieldOf<AchieveRankVo> kRank[] = {FIELDS(AchieveRankVo, Rank, TeamName, Uid, Channel, Sid, Icon),
                                                     {"propNum", &AchieveRankVo::mCollect},
                                                     {"pre", &AchieveRankVo::mCollectRat}};
  setBattleSever(integer(data, "kuafuStatus"));
  // The map sorts by rank as it is filled: entries with ranks 3, 1, 2 come out as 1, 2, 3.
  std::map<int, Ref<AchieveRankVo>> byRank;
  for (const Json::Value& entry : list(data, "rankList")) {
    const auto club = make<AchieveRankVo>();
    read(*club, entry, kRank);
    parseCommonAward(member(entry, "propList"), club->propDic);
    byRank[club->getRank()] = club;
  }
  for (const auto& [rank, club] : byRank) ranks.push_back(club);
}
