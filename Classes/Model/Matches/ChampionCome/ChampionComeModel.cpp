/*
 * Builds the teams and awards of the champions' visit from the answers. parseMainData serves both
 * the first request and a reset, so a reset has to be answered with the complete main data. Teams,
 * their players and the goods for each player are nested in one answer and read from the outside
 * in.
 */
#include "Model/Matches/ChampionCome/ChampionComeModel.h"

#include "Model/Readers/Balances.h"

namespace {

Ref<ChampionTeamVo> readChampionTeam(const Json::Value& entry) {
  constexpr FieldOf<ChampionTeamVo> kTeam[] = {FIELDS(ChampionTeamVo, TeamId, Icon, FormationId, ComingTime, OpenStatus,
                                                      ChallengeNo, ChallengeStatus, UseResetNum, TotalFreeNum,
                                                      TotalDiamondNum, Diamond)};
  constexpr FieldOf<ChanpionPlayerVo> kPlayer[] = {
      FIELDS(ChanpionPlayerVo, ChampionPlayerId, Position, PlayerId, Sequence)};
  const auto team = make<ChampionTeamVo>();
  read(*team, entry, kTeam);
  // Players are stored by their place in the answer, from 0, so the key is neither Position nor
  // Sequence.
  int place = 0;
  for (const Json::Value& one : list(entry, "playerList")) {
    const auto player = make<ChanpionPlayerVo>();
    read(*player, one, kPlayer);
    BaseModel::parseCommonAward(list(one, "propList"), player->propList);
    team->playerList.set(place++, player);
  }
  return team;
}

void readChampionAwards(const Json::Value& entries, Dictionary<ChanpionAwardVo>& awards) {
  constexpr FieldOf<ChanpionAwardVo> kAward[] = {FIELDS(ChanpionAwardVo, AwardId, Desc, Num, Demand, AwardStatus)};
  for (const Json::Value& entry : entries) {
    const auto award = make<ChanpionAwardVo>();
    read(*award, entry, kAward);
    BaseModel::parseCommonAward(list(entry, "propList"), award->propList);
    awards.set(award->getAwardId(), award);
  }
}

}  // namespace

void ChampionComeModel::parseMainData(const Json::Value& data) {
  constexpr FieldOf<ChampionMainVo> kMain[] = {
      FIELDS(ChampionMainVo, ActivityId, TodayTeamId, AwardStatus, StartTime, EndTime, CountDown)};
  // A new object for each answer: a reference kept from before still shows the old state.
  mainVo = make<ChampionMainVo>();
  read(*mainVo, data, kMain);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  int place = 0;
  // Keyed by place like the players, so a search by TeamId has to go through the list.
  for (const Json::Value& entry : list(data, "teamList")) mainVo->teamList.set(place++, readChampionTeam(entry));
}

void ChampionComeModel::onGetAwardInfoCb(const Json::Value& data) {
  setTiaozhanNum(integer(data, "num"));
  // Here the key is the award id, not the place.
  readChampionAwards(list(data, "teamAward"), teamAwardDic);
  readChampionAwards(list(data, "countAward"), countAwardDic);
}
