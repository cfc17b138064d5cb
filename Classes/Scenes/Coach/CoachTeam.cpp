/*
 * Gathers the coaches, gains, name and tactics of one team, from either the euro cup data or the
 * club's.
 */
#include "Scenes/Coach/CoachTeam.h"

#include "Util/Team/EuroCupData.h"
#include "Util/Team/UserData.h"

CoachTeam CoachTeam::of(bool euroCup) {
  if (euroCup) {
    EuroCupData& team = *EuroCupData::getInstance();
    // Updated first, because the result refers to this dictionary instead of copying it.
    team.updateCoachBattleDic();
    return {team.coachBattleDic, team.coachInfo, team.getTeamName(), team.getAtkTactics(), team.getDefTactics()};
  }
  UserData& club = user();
  club.updateCoachBattleDic();
  const TeamInfoVo& team = club.teamInfo;
  return {club.coachBattleDic, club.coachInfo, team.getTeamName(), team.getAtkTactics(), team.getDefTactics()};
}
