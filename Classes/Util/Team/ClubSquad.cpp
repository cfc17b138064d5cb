/*
 * Lets the code for squads work on the user's own club by answering the Squad interface from the
 * team state. The class holds no data: each method reads or changes what user() holds and leaves
 * most of the calculation to it. Results that depend on the lineup are read after the lineup has
 * been refreshed. A trial rating of another formation changes the team state for a moment and then
 * puts it back.
 */
#include "Data/Lineup/SubPos.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Power/ManagerUtil.h"
#include "Util/Power/PlayerPower.h"
#include "Util/Team/Squad.h"
#include "Util/Team/WornGear.h"

namespace {

// The club's own squad, whose data is in the team state.
class ClubSquad : public Squad {
 public:
  Players& players() override { return user().playerDic; }
  Players& lineup() override {
    user().updatePlayerBattleDic();
    return user().playerBattleDic;
  }
  const Dictionary<SubPosVo>& benchPlaces() override { return user().subPositionDic; }
  int formation() const override { return user().teamInfo.getformationId(); }
  Kit kit() const override { return {user().teamInfo.getClub(), user().clothInfo.getDebrisId()}; }
  SetBonusRule bonusRule() const override { return kClubSetBonus; }

  SetBonus bonus() override {
    user().updatePlayerBattleDic();
    return {user().getMaxNumClub(), user().getMaxNumClubId(), user().getClubAddValue(), user().getClubAddName()};
  }

  // The order of calls matters: the lineup is refreshed first, then its powers are calculated, and
  // only then are the totals read.
  SquadRatings ratings() override {
    UserData& team = user();
    team.updatePlayerBattleDic();
    team.calcBattleZhanli();
    return {team.getTotalZonghe(),    team.getZongheQianchang(), team.getZongheZhongchang(),
            team.getZongheHouchang(), team.getTotalZhanli(),     team.getTeamWound()};
  }

  void recompute() override {
    user().setPlayerBattleSyncFlag(1);
    user().updateBattlePlayerZonghe();
  }

  void rate(Player& player) override { user().calcPlayerZhanli(player, true); }
  int woundRate(const Player& player) const override { return user().getWoundRate(player.getWound()); }

  // The coaches' bonus depends on the formation, so the formation is set during the calculation.
  SquadRatings ratingsOf(const Arrangement& arrangement, int formationId, int bonus) override {
    // The formation and the coaches' values are copied before the trial, because setFormation()
    // changes both of them in the team state.
    const int saved = formation();
    const CoachInfoVo coaches = user().coachInfo;
    if (hasCoaches()) setFormation(formationId);
    const SquadRatings ratings = Squad::ratingsOf(arrangement, formationId, bonus);
    // The formation is written back directly and not through setFormation(), which would calculate
    // the coaches' bonus once more. The saved copy restores that bonus instead.
    user().teamInfo.setformationId(saved);
    user().coachInfo = coaches;
    return ratings;
  }

 private:
  static bool hasCoaches() { return !user().coachBattleDic.empty(); }

  void setFormation(int formationId) override {
    if (formationId == formation()) return;
    user().teamInfo.setformationId(formationId);
    if (hasCoaches()) ManagerUtil::getInstance()->updateCoachBonus();
  }

  int powerAt(Player& player, int position, int formationId, int bonus) override {
    using namespace power;
    UserData& team = user();
    // Filled in by powerElsewhere(), so that call has to come before powerInClub() uses it.
    int spirits = 0;
    const int own = team.powerElsewhere(player, position, formationId, spirits);
    const Stand stand{team.getPositionRate(player.getSelfPosition(), position, formationId), bonus,
                      team.placeBonus(position, formationId)};
    return powerInClub(player, own, stand, spirits);
  }

  static WornGear gear() { return {user().equipmentDic, user().equipSoulDic, user().fightSpiritDic}; }
  void replaced(Player& first, Player& second) override { gear().exchange(first, second); }
  void tookOff(Player& player) override { gear().takeOff(player); }
};

}  // namespace

// The squad is created at the first call and lives until the program ends. Callers share this one
// object and must not delete it.
Squad& clubSquad() {
  static ClubSquad squad;
  return squad;
}
