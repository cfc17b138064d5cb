/*
 * Turns the answers about the melee into records for the clan's home screen, the map and the
 * attack on a point. One parser builds the map's state for both the map model and the attack
 * model, so the two read the same layout. The home screen's handler also passes the player's
 * status and the phase on to the shared NationUserData. The adjacency test works on the parsed map
 * alone and sends nothing.
 */
#include "Model/Clans/ClanMelee/PromoteMeleeModel.h"

#include "Model/Readers/Balances.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/NationUserData.h"
#include "engine/base/text.h"

namespace {

// Shared by the final standings within the map's state and by the separate list of clans, so a
// field added here is read for both.
constexpr FieldOf<PromoteMeleeAccInfoVo> kMeleeClan[] = {
    FIELDS(PromoteMeleeAccInfoVo, CorpsId, CorpsName, PointNum, PerScore, Score, Number)};

// Builds a new state on each call instead of updating the old one, so nothing from an earlier
// answer can linger in it.
Ref<PromoteMeleeMainVo> parseMainData(const Json::Value& data) {
  static constexpr FieldOf<PromoteMeleeMainVo> kState[] = {
      FIELDS(PromoteMeleeMainVo, CountDown, Status, Level, LeaderStatus)};
  static constexpr FieldOf<PromoteMeleeGrapVo> kPoint[] = {
      FIELDS(PromoteMeleeGrapVo, Id, Type, Icon, PerScore, Level, Number, NeighborNumber, Durability, RemainDurability,
             Name, CorpsId, OccupyCorpsId, OccupyCorpsName, OccupyUid, OccupyName, Channel, Sid, IsEnemy, IsOwn)};
  static constexpr FieldOf<PromoteMeleeTeamVo> kOwnClan[] = {
      FIELDS(PromoteMeleeTeamVo, CorpsId, Score, PointNum, PerScore, TeamName, Channel, Sid)};
  static constexpr FieldOf<PromoteMeleeUserInfoVo> kUser[] = {
      FIELDS(PromoteMeleeUserInfoVo, Name, Durability, TotalDurability, IsOwn, Num, BuyDiamond, Score)};
  static constexpr FieldOf<PromoteMeleeTeamListVo> kScore[] = {FIELDS(PromoteMeleeTeamListVo, CorpsId, Score)};
  auto state = make<PromoteMeleeMainVo>();
  read(*state, data, kState);
  // Keyed by Number and not by Id, because NeighborNumber lists such numbers and borders() looks
  // them up here.
  readList(state->pointDic, member(data, "pointMap"), kPoint, &PromoteMeleeGrapVo::mNumber);
  read(state->teamInfo, member(data, "teamInfo"), kOwnClan);
  read(state->userInfo, member(data, "userInfo"), kUser);
  readList(state->teamListDic, member(data, "teamList"), kScore);
  const Json::Value& account = member(data, "accountInfo");
  state->setMyRank(integer(account, "rank"));
  readList(state->accountListDic, member(account, "list"), kMeleeClan);
  return state;
}

}  // namespace

// The home test ignores who occupies the point, while neighbours count by owner(), the occupier or
// else the home clan. Take clan 7 and a point of clan 5 with neighbours "3#4#11": if 3 is
// unoccupied and home to clan 5, it fails; if 4 is occupied by clan 7, the result is true and 11
// is not looked at. Holding the point itself is not enough.
bool PromoteMeleeMainVo::borders(const PromoteMeleeGrapVo& point, int clanId) const {
  if (point.getCorpsId() == clanId) return true;
  for (const std::string& number : Util::split(point.getNeighborNumber(), "#")) {
    // An empty piece is no number and must not reach toInt; a number without a point on the map is
    // skipped by the null test below.
    const PromoteMeleeGrapVo* neighbour = number.empty() ? nullptr : pointDic.at(toInt(number));
    if (neighbour && neighbour->owner() == clanId) return true;
  }
  return false;
}

void ClanMeleeModel::onClanPromoteMeleeMianInfoCb(const Json::Value& data) {
  constexpr int kLastStarter = 11;
  static constexpr FieldOf<PromoteMeleeAmbInfoVo> kTeam[] = {
      FIELDS(PromoteMeleeAmbInfoVo, Worth, Score, MatchStatus, TimeStatus, BattleStatus, Fw, Mf, Df)};
  static constexpr FieldOf<PromoteMeleePlayerVo> kPlayer[] = {FIELDS(PromoteMeleePlayerVo, PlayerId, Position, Zhanli)};
  readCorps(data);
  promoteMeleeVo = make<PromoteMeleeAmbInfoVo>();
  read(*promoteMeleeVo, data, kTeam);
  NationUserData& nation = *NationUserData::getInstance();
  nation.setMyStatus(integer(data, "myStatus"));
  // Has to follow the read above, since the phase is taken from the record just filled.
  nation.setTimeStatus(promoteMeleeVo->getTimeStatus());
  for (const Json::Value& entry : list(data, "playerList")) {
    const auto player = make<PromoteMeleePlayerVo>();
    read(*player, entry, kPlayer);
    // Keeps positions 1 to 11, so 0 or 12 is dropped. The array stays in the server's order; use
    // getPosition(), not the index, to place a player.
    if (player->getPosition() >= 1 && player->getPosition() <= kLastStarter)
      promoteMeleeVo->playerArray.push_back(player);
  }
}

// Serves the first load, the polling and giving up. An answer that is no object leaves the last
// map in place.
void PromoteMeleeModel::onGetMianInfoCb(const Json::Value& data) {
  if (data.isObject()) mainVo = parseMainData(data);
}
void PromoteMeleeModel::onBuyCountCb(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Diamond)}); }

void PromoteMeleeModel::onGetTeamInfoCb(const Json::Value& data) {
  setStopScore(integer(data, "stopScore"));
  // Emptied first so that no clan of the previous answer remains when the new list is shorter.
  clans.clear();
  readList(clans, member(data, "corpsList"), kMeleeClan);
}

void PromoteMeleeModel::onTGTeamInfoCb(const Json::Value& data) {
  static constexpr FieldOf<PromoteMeleeTgMemberVo> kMember[] = {
      FIELDS(PromoteMeleeTgMemberVo, Icon, TeamName, Channel, Sid, Score, Num)};
  members.clear();
  readList(members, member(data, "userList"), kMember);
}

void MatchesPromoteMeleeModel::onMatchCb(const Json::Value& data) {
  static constexpr FieldOf<MatchesPromoteMeleeModel> kOutcome[] = {
      FIELDS(MatchesPromoteMeleeModel, Score, WinStatus, MatchStatus)};
  read(*this, data, kOutcome);
  if (const Json::Value& map = member(data, "mainInfo"); map.isObject()) mainVo = parseMainData(map);
  // Status 0 means there was no match, so there is nothing to hand to the scripts. The status must
  // have been read by now.
  if (getMatchStatus() != 0) isForScripts(data);
}
