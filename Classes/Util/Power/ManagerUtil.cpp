/*
 * Works out what the club's clerks add to the recovery from wounds and to the coaches' bonus.
 * effectOf gives the value of one clerk, and the sums pick the clerks by department, type and
 * post. updateCoachBonus runs the whole bonus chain together with CoachUtil; its last two steps
 * store the attributes in the team state through changeAttributes.
 */
#include "Util/Power/ManagerUtil.h"

#include "Util/Power/CoachUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/single.h"
#include "engine/base/whole.h"

namespace {

// Returns what a clerk adds: everything on the post that suits him. On another post, a clerk for post 1 still adds
// everything, one for post 2 adds as much as with two stars less, and any other adds nothing.
int effectOf(const ClerkInstanceVo& clerk) {
  // With a value of 100, a growth of 10 and 5 stars, a clerk on his own post adds 140. One for
  // post 2 adds 120 elsewhere, and with fewer than 3 stars just the 100.
  const int post = clerk.getPosition();
  if (post == clerk.getCurPosition() || post == 1)
    return clerk.getAddValue() + clerk.getAddGrow() * (clerk.getStar() - 1);
  if (post != 2) return 0;
  return clerk.getAddValue() + (clerk.getStar() >= 3 ? clerk.getAddGrow() * (clerk.getStar() - 3) : 0);
}

}  // namespace

ManagerUtil* ManagerUtil::getInstance() { return single<ManagerUtil>(); }

void ManagerUtil::getClerkInfoById(int clerkId, ClerkInstanceVo& clerk) {
  ManagerData::getInstance()->getClerkInfoById(clerkId, clerk);
}
void ManagerUtil::getAllClerkInfo(Clerks& clerks) { ManagerData::getInstance()->getAllClerkInfo(clerks); }
int ManagerUtil::getOpenLevelByPosAndDepartment(int level, int department) {
  return ManagerData::getInstance()->getOpenLevelByPosAndDepartment(level, department);
}
int ManagerUtil::getNeedNumByLevel(int level) { return ManagerData::getInstance()->getNeedNumByLevel(level); }

double ManagerUtil::getWoundPerAdd(const Clerks& clerks, int wound) {
  double sum = 0;
  for (auto [id, clerk] : clerks)
    if (clerk.getDepartment() == 4 && clerk.getType() == 7 && clerk.getAddType() == wound && clerk.getCurPosition() > 0)
      sum += effectOf(clerk) / 1000.0;
  return sum;
}

double ManagerUtil::getManagerCoachAdd(const Clerks& clerks, int post, int kind, int formationId) {
  double sum = 0;
  for (auto [id, clerk] : clerks) {
    if (clerk.getCurPosition() <= 0 || clerk.getCurPosition() != post) continue;
    if (clerk.getDepartment() != 1 || clerk.getType() != 1 || clerk.getAddMinType() != kind) continue;
    // A clerk without a formation of his own counts for every formation.
    if (clerk.getAddType() > 0 && clerk.getAddType() != formationId) continue;
    // Kind 2 is a rate in per mille and is returned as a fraction; other kinds are plain points.
    sum += kind == 2 ? effectOf(clerk) / 1000.0 : effectOf(clerk);
  }
  return sum;
}

void ManagerUtil::calcCoachBattleProperty(IntDictionary& attributes, int mode) {
  if (mode != 1) return;
  const UserData& club = user();
  const int formation = club.teamInfo.getformationId();
  const auto add = [&](int post, int kind) { return getManagerCoachAdd(club.managerDic, post, kind, formation); };
  // Summed once here, as the function below runs for each attribute.
  const double points2 = add(2, 1), rate2 = add(2, 2), points1 = add(1, 1), rate1 = add(1, 2);
  CoachUtil::changeAttributes(attributes, [&](int value) {
    // Post 2 comes first and is made whole before post 1 builds on it. With 10% and 5 points, then
    // 20% and 10 points, 100 becomes 115 and then 148.
    const int second = toWhole(value * (1 + rate2) + points2);
    return toWhole(second * (1 + rate1) + points1);
  });
}

void ManagerUtil::updateCoachBonus() {
  UserData& club = user();
  IntDictionary attributes;
  club.updateCoachBattleDic();
  CoachUtil::getInstance()->calcCoachBattleAddedProperty(club.coachBattleDic, attributes);
  calcCoachBattleProperty(attributes, 1);
  club.updateCoachBattleDic();
  CoachUtil::getInstance()->calcCoachFormateAddedProperty(club.coachBattleDic, attributes);
}
