/*
 * Turns the responses about the top match into the records that the model keeps, one for each
 * stage. Single values are copied through field tables, and numbered matches go through
 * readMatches, which three of the stages share. The group stage gets its matches as a plain list
 * instead and sorts them by round.
 */
#include "Model/Countries/TopMatch/WorldCupTopMatchModel.h"

#include "engine/base/text.h"

namespace {

constexpr FieldOf<TopMatchYuSaiVo> kPreliminary[] = {FIELDS(TopMatchYuSaiVo, MatchStatus, Score, MatchWin)};
constexpr FieldOf<TopMatchXiaoZuVo> kGroup[] = {FIELDS(TopMatchXiaoZuVo, MatchType, MatchGroup, MaxGroup)};
constexpr FieldOf<TopMatchTaoTaiVo> kSection[] = {FIELDS(TopMatchTaoTaiVo, MatchType, MatchGroup, MaxGroup)};

// Reads "matchvo1", "matchvo2" and so on. A missing match leaves a gap in the numbers.
void readMatches(Dictionary<TopMatchMatchVo>& into, const Json::Value& data, int last, bool cheers = true) {
  for (int number = 1; number <= last; ++number) {
    const Json::Value& entry = member(data, formatted("matchvo%d", number));
    // A gap doesn't end the loop: without "matchvo3", matches 4 to 7 are still stored under their
    // own numbers.
    if (entry.isNull()) continue;
    TopMatchMatchVo& match = into.need(number);
    read(match, entry, kCupMatch);
    read(match, entry, kCupCheers);
    // Has to follow the reading of the cheers, which could otherwise set the status again.
    if (!cheers) match.setCheerStatus(0);
  }
}

}  // namespace

// Also handles the answer to selectGroup, so choosing a group refreshes the ranks and day scores
// too.
void WorldCupTopMatchModel::praseMainInfo(const Json::Value& data) {
  read(topMatchMainVo, data, kCupMain);
  topMatchMainVo.setGroupStatus(integer(data, "groupStatus"));
  readList(topMatchMainVo.rankDic, member(data, "rankList"), kCupRank);
  readList(topMatchMainVo.dayScoreDic, member(data, "dayScoreList"), kCupDayScore);
}

void WorldCupTopMatchModel::onXiaozuInfoCb(const Json::Value& data) {
  constexpr int kRounds = 3;
  read(xiaoZuVo, data, kGroup);
  readList(xiaoZuVo.groupDic, member(data, "groupList"), kCupGroup, &TopMatchGroupVo::mRank);
  for (const Json::Value& entry : list(data, "matchList")) {
    const auto match = make<TopMatchMatchVo>();
    read(*match, entry, kCupMatch);
    read(*match, entry, kCupCheers);
    // Keeps the keys of roundDic within 1 to 3.
    if (match->getMatchType() < 1 || match->getMatchType() > kRounds) continue;
    auto& round = xiaoZuVo.roundDic.need(match->getMatchType());
    round.set(round.count(), match);
  }
}

void WorldCupTopMatchModel::onGetYuSaiInfoCb(const Json::Value& data) {
  read(yuSaiVo, data, kPreliminary);
  // Seven is the whole bracket, 4 + 2 + 1 matches.
  readMatches(yuSaiVo.matchDic, data, 7, false);
}

void WorldCupTopMatchModel::onGetTaoTaiInfoCb(const Json::Value& data) {
  read(taoTaiVo, data, kSection);
  readMatches(taoTaiVo.matchDic, data, 7);
}

void WorldCupTopMatchModel::onGetJueSaiInfoCb(const Json::Value& data) {
  jueSaiVo.setMatchType(integer(data, "matchType"));
  readMatches(jueSaiVo.matchDic, data, 2);
}

void WorldCupTopMatchModel::onZhuWeiMatchCb(const Json::Value& data) {
  setHomeCount(integer(data, "homeCount"));
  setVisitingCount(integer(data, "visitingCount"));
  parseCommonAward(member(data, "awardList"), awardDic);
}
