/*
 * Turns the responses for a cup's ladder into the ladder record, with its countries and ranks, and
 * into the list of awards. The tables of fields name what is copied; the handlers then check that
 * the lists are there before reading them.
 */
#include "Model/Countries/Shared/CupLadderModel.h"

#include "Model/Leagues/Competition/CompetitionReader.h"
#include "Model/Readers/Balances.h"
#include "Model/Readers/RankAwards.h"

namespace {

constexpr FieldOf<CupLadderVo> kLadder[] = {
    FIELDS(CupLadderVo, MatchStatus, RemainingTime, Rank, Score, ShoppingStatus, ShoppingDiamond, CountryDiamond),
    FIELDS(CupLadderVo, CountryId, CountryName, CountryIcon, MatchCount, MaxCount, MatchDiamond, FreeCount, PropNum),
    FIELDS(CupLadderVo, MatchTime)};
constexpr FieldOf<CseuCountryVo> kCupCountry[] = {FIELDS(CseuCountryVo, Id, Name, CountryId, Icon, Count)};
constexpr FieldOf<CseuRankVo> kLadderRank[] = {
    FIELDS(CseuRankVo, Rank, ServerId, TeamName, Uid, Score, Icon, Channel, MyStatus)};

}  // namespace

// The balance and the plain fields are stored first, so they are already updated when a missing
// list ends in fail(). Without countryList, rankList is not read either.
void CupLadderModel::onInfoCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  read(ladder, data, kLadder);
  if (!competition::has(data, "countryList")) return void(fail());
  // The key is Id, not the CountryId that requests take.
  readList(ladder.countryDic, member(data, "countryList"), kCupCountry, &CseuCountryVo::mId);
  if (!competition::has(data, "rankList")) return void(fail());
  readList(ladder.rankDic, member(data, "rankList"), kLadderRank, &CseuRankVo::mRank);
}

void CupLadderModel::onRankAwardCb(const Json::Value& data) { readRankAwards(list(data, "awardList"), awardDic); }
