/*
 * Stores the clubs on the lines of the player's team; loading and exchanging both end here, so an
 * exchange must return the full state too.
 */
#include "Model/Countries/Stars/StarsPositionModel.h"

#include "Util/Helpers/ServerMark.h"

void StarsPositionModel::onPlayerPositionCb(const Json::Value& data) {
  static constexpr FieldOf<StarsPositionModel> kPositions[] = {
      FIELDS(StarsPositionModel, PositionStatus, MatchStatus, MatchLevel, ClubIcon, PlayerStatus)};
  static constexpr FieldOf<TeamStarsVo> kMember[] = {
      FIELDS(TeamStarsVo, ClubId, Type, TeamUid, Level, TeamName, TeamIcon, Channel, Sid),
      {"fw", &TeamStarsVo::mFW},
      {"mf", &TeamStarsVo::mMF},
      {"df", &TeamStarsVo::mDF}};
  read(*this, data, kPositions);
  readList(teamDic, member(data, "teamList"), kMember, &TeamStarsVo::mType);
  // Runs after the whole list is read, because the mark depends on Channel and Sid as well.
  for (auto [type, club] : teamDic)
    club.setTeamName(nameWithServerMark(club.getTeamName(), club.getChannel(), club.getSid()));
}
