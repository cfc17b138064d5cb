/*
 * Gathers the coaches and bonuses of the club or of its euro cup team, and computes the club's
 * bonus again after a change. coachGains runs the three bonus steps on one dictionary and then
 * adds up the tactics. Those steps also write to the club's coachInfo, so it restores the old
 * state; coachesChanged is what stores the result.
 */
#include "Util/Power/CoachTeam.h"

#include <utility>

#include "Util/Players/PlayerChanges.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Power/ManagerUtil.h"
#include "Util/Team/EuroCupData.h"
#include "Util/Team/UserData.h"

CoachTeam CoachTeam::of(bool euroCup) {
  if (euroCup) {
    EuroCupData& team = *EuroCupData::getInstance();
    // The result holds references to the team's data, so the update has to come before it is
    // handed out.
    team.updateCoachBattleDic();
    return {team.coachBattleDic, team.coachInfo, team.getTeamName(), team.getAtkTactics(), team.getDefTactics()};
  }
  UserData& club = user();
  club.updateCoachBattleDic();
  const TeamInfoVo& team = club.teamInfo;
  return {club.coachBattleDic, club.coachInfo, team.getTeamName(), team.getAtkTactics(), team.getDefTactics()};
}

int coachHallLevel() { return user().teamInfo.getCoachHallLevel(); }

CoachInfoVo coachGains(const Dictionary<CoachInstanceVo>& all, const Dictionary<CoachInstanceVo>& placed,
                       bool luaTactics) {
  // A copy, since the next steps overwrite it, even for coaches of another team.
  const CoachInfoVo clubs = user().coachInfo;
  IntDictionary attributes;
  CoachUtil::getInstance()->calcCoachBattleAddedProperty(placed, attributes);
  ManagerUtil::getInstance()->calcCoachBattleProperty(attributes, 1);
  CoachUtil::getInstance()->calcCoachFormateAddedProperty(placed, attributes);
  // Takes out what the steps have stored and puts the saved values back. The tactics in "gains"
  // are still the club's old ones until addUpTactics clears them.
  CoachInfoVo gains = std::exchange(user().coachInfo, clubs);

  if (luaTactics)
    CoachUtil::addUpTactics(all, &CoachInstanceVo::mLuaTacticalId, kCoachLuaTactics, gains);
  else
    CoachUtil::addUpTactics(all, &CoachInstanceVo::mTacticalId, kCoachTactics, gains);
  return gains;
}

void coachesChanged() {
  ManagerUtil::getInstance()->updateCoachBonus();
  if (CoachUtil::getInstance()->getHasGetAllCoach())  // the tactics need the whole list
    user().coachInfo = coachGains(user().coachDic, user().coachBattleDic, user().getLuaMatchStatus() == 1);
  clubChanged();
}
