/*
 * Reads the player's team, the teams that can be joined and the members of a team. Club names are
 * completed with the server's mark after each read, so users of the records need not add it.
 */
#include "Model/Countries/Team/TeamModel.h"

#include "Model/Readers/Balances.h"
#include "Util/Helpers/ServerMark.h"

void TeamModel::infoCb(const Json::Value& data) {
  static constexpr FieldOf<OwnTeamVo> kOwn[] = {
      FIELDS(OwnTeamVo, CorpsStatus, Name, CorpsUid, CorpsName, CoprsChannel, CorpsSid, Count, MaxCount, CorpsIcon),
      FIELDS(OwnTeamVo, Fall, MatchLevel, MatchStatus, Notice, PropStatus, ChangeDiamond, CorpsTeamStatus),
      FIELDS(OwnTeamVo, CorpsMatchStatus)};
  // The notice is listed by hand because its key, corpsNotice, differs from the member's name.
  static constexpr FieldOf<TeamVo> kTeam[] = {
      FIELDS(TeamVo, Id, CorpsName, Icon, Uid, Channel, TeamName, JoinPropId, JoinPropNum, Sid),
      {"corpsNotice", &TeamVo::mNotice}};
  read(team, data, kOwn);
  team.setCorpsName(nameWithServerMark(team.getCorpsName(), team.getCoprsChannel(), team.getCorpsSid()));
  readList(teamDic, list(data, "corpsList"), kTeam, &TeamVo::mId);
  for (auto [id, other] : teamDic)
    other.setTeamName(nameWithServerMark(other.getTeamName(), other.getChannel(), other.getSid()));
}

// Only the balance is stored: team keeps its former CorpsIcon until info() is requested again.
void TeamModel::modifyIconCb(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Diamond)}); }

void TeamModel::memberListCb(const Json::Value& data) {
  static constexpr FieldOf<TeamMemberVo> kMember[] = {
      FIELDS(TeamMemberVo, Uid, CorpsType, TeamIcon, Level, TeamName, Channel, Sid),
      {"fw", &TeamMemberVo::mFW},
      {"mf", &TeamMemberVo::mMF},
      {"df", &TeamMemberVo::mDF}};
  // Keyed by index, since CorpsType is a role that several clubs share: ordinary members all have
  // 2.
  readList(memberDic, list(data, "teamList"), kMember);
  for (auto [place, club] : memberDic)
    club.setTeamName(nameWithServerMark(club.getTeamName(), club.getChannel(), club.getSid()));
}
