/*
 * Turns the peak arena's responses into the arena's state, the rankings, the awards and the next
 * opponent with its lineup. Tables map the fields to the response. Several callbacks write to the
 * same arena record: infoCb() reads it in full, while inspireCb() and cleanCDCb() update a few
 * fields and store the new diamond balance.
 */
#include "Model/Leagues/Peak/PeakModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Lists.h"
#include "Model/Readers/RankAwards.h"

namespace {

constexpr int kWinnersAward = 1, kLosersAward = 2;

constexpr FieldOf<PeakArenaVo> kArena[] = {FIELDS(PeakArenaVo, OpenStatus, RemaingTime, PeakId, AtkScore, DefScore,
                                                  Inspire, InspireAdd, MatchTime, MyRank, MyScore, InspireDiamond,
                                                  MatchDiamond, PropNum, PeakCount, CoachSweepStatus, MaxFreeCount,
                                                  FreeCount, MaxDiamondCount, DiamondCount)};
constexpr FieldOf<PeakArenaVo> kInspire[] = {FIELDS(PeakArenaVo, Inspire, InspireAdd, InspireDiamond)};
constexpr FieldOf<PeakRankVo> kRank[] = {FIELDS(PeakRankVo, Rank, Uid, Icon, TeamName, Fw, Mf, Df, PeakNum)};
constexpr FieldOf<PeakMatchVo> kMatch[] = {FIELDS(PeakMatchVo, AtkUid, DefUid, AtkIcon, DefIcon, AtkTeamName,
                                                  DefTeamName, AtkScore, DefScore, AddScore, PeakId, Win)};
// The defender's team name is read from "name", so it has its own pair.
constexpr FieldOf<FriendVo> kDefender[] = {FIELDS(FriendVo, Icon, Vip, Level, Privilege),
                                           {"name", &FriendVo::mTeamName}};

// Files the rows by their own rank and not by their order, so a rank should occur once in a list.
void readRanks(Dictionary<PeakRankVo>& ranks, const Json::Value& rows) {
  readList(ranks, rows, kRank, &PeakRankVo::mRank);
}

}  // namespace

void PeakModel::infoCb(const Json::Value& data) {
  read(arena, data, kArena);
  readRanks(arena.rankListDic, list(data, "rankList"));
  // emplace_back() returns the stored reference, so the record is filled in place, behind the
  // matches that are already there.
  for (const Json::Value& entry : list(data, "teamMatchList"))
    read(*arena.teamMatchArray.emplace_back(make<PeakMatchVo>()), entry, kMatch);
}

void PeakModel::rankListCb(const Json::Value& data) {
  setMyRank(integer(data, "myRank"));
  readRanks(rankListDic, list(data, "rankList"));
  readRanks(peakListDic, list(data, "peakList"));
}

void PeakModel::rankAwardCb(const Json::Value& data) {
  // Both lists are tested before either is read, so a failure here leaves both dictionaries as
  // they were.
  if (!hasList(data, "succList") || !hasList(data, "failList")) return void(fail());
  readRankAwards(list(data, "succList"), succAwardDic, {.awardType = kWinnersAward});
  readRankAwards(list(data, "failList"), failAwardDic, {.awardType = kLosersAward});
}

void PeakModel::inspireCb(const Json::Value& data) {
  read(arena, data, kInspire);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}

void PeakModel::cleanCDCb(const Json::Value& data) {
  arena.setMatchTime(integer(data, "matchTime"));
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}

void PeakModel::randDefenderCb(const Json::Value& data) {
  setOpponentStatus(integer(data, "opponentStatus"));
  read(defender, data, kDefender);
  // The defender has to be read first, as its icon also serves as the lineup's club and is passed
  // on as specialClub below.
  lineup.club = defender.getIcon();
  lineup.coachId = integer(data, "coachId");
  lineup.formationId = integer(data, "formatId");
  if (!readShownPlayers(data, lineup.players, {.specialClub = defender.getIcon()})) fail(kListError);
}
