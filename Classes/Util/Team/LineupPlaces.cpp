/*
 * Turns a formation id into the formation's name and that name into lines, on which the position
 * checks, the suitability rates and the coaches' shares rest. A line is one of the codes 1, 2, 4
 * and 8. For the coaches, the position gives the line, the line gives percentages, and these give
 * the shares that end up in singleValue.
 */
#include "Data/Coaches/CoachData.h"
#include "Data/Lineup/Formation.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Power/ManagerUtil.h"
#include "Util/Team/ClubIcons.h"
#include "Util/Team/UserData.h"

// Positions of the lineup: their lines, which players suit them, and what the coaches add to them.

const std::string& UserData::formationName(int formationId) {
  // The result is a reference, so an unknown formation needs an empty string that outlives the
  // call.
  static const std::string none;
  if (formationDic.empty()) Formation::getInstance()->getFormationList(formationDic);
  const FormationVo* formation = formationDic.at(formationId);
  return formation ? formation->getName() : none;
}

int UserData::getPlayerPosByPosAndFora(int position, int formationId) {
  if (position < 1 || position > 11) return 0;
  // An id below 1 means the team's present formation. The result is 0 if that is outside 1 to 12
  // too.
  if (formationId < 1) formationId = teamInfo.getformationId();
  if (formationId < 1 || formationId > 12) return 0;
  return power::linesOf(formationName(formationId)).at(position);
}

bool UserData::checkPlayerPos(const Card& player, int type) {
  switch (type) {
    case 0:
      return isStarter(player);
    case 1:
    case 2:
    case 4:
    case 8:
      // Here the type is a line code, compared with the line of the player's position in the
      // present formation.
      return power::linesOf(formationName(teamInfo.getformationId())).at(player.getPosition()) == type;
    case 99:
      return isStarter(player) && teamInfo.getClub() == clubOfIcon(player.getClub());
    case 20888:
    case 21000:
      return isStarter(player) && player.getClubAdd() == type;
  }
  return false;
}

int UserData::getPositionRate(int suits, int position, int formationId) {
  return power::positionRate(suits, position, formationName(formationId));
}

int UserData::getPoistionMark(int suits, int position, int formationId) {
  return getPositionRate(suits, position, formationId) == 100 ? 0 : 2;
}

int UserData::getWoundRate(int wound) {
  return power::woundRate(wound, ManagerUtil::getInstance()->getWoundPerAdd(managerDic, wound));
}

void UserData::getCoachTeamPositionRate(int position, int formationId, CoachAddValueVo& rates) {
  struct Rates {
    int line, attack, defence, goal;
  };
  constexpr Rates kRates[] = {{8, 0, 0, 100}, {4, 25, 100, 0}, {2, 65, 65, 0}, {1, 100, 25, 0}};
  if (position < 1 || position > 11) return;
  const int line = power::linesOf(formationName(formationId)).at(position);
  for (const Rates& row : kRates) {
    if (row.line != line) continue;
    rates.setAtkAddRate(row.attack);
    rates.setDefAddRate(row.defence);
    rates.setGkAddRate(row.goal);
  }
}

int UserData::calcCoachTeamPlayerZhanli(int position, int formationId, PlayerCoachInfoVo* shares) {
  CoachAddValueVo rates;
  getCoachTeamPositionRate(position, formationId, rates);
  Kinds<double> parts{};
  if (!coachDic.empty())
    parts = power::coachShares(coachInfo, teamInfo.getAtkTactics(), teamInfo.getDefTactics(), rates);
  // Adds to singleValue instead of replacing it, so a second call for the same position counts
  // twice unless the sums are reset in between.
  for (const int kind : power::kKinds) singleValue.add(kind, parts.of(kind));
  return power::wholeCoachShares(parts, shares);
}

void UserData::updateCoachBattleDic() {
  coachBattleDic.clear();
  for (auto [id, coach] : coachDic)
    if (coach.getCoachPos() > 0) coachBattleDic.set(coach.getCoachPos(), Ref(&coach));
}
