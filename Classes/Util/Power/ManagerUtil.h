#pragma once
#include "Data/Club/ManagerData.h"

// What the clerks of the office bring.
class ManagerUtil : public Object {
 public:
  using Clerks = Dictionary<ClerkInstanceVo>;
  static ManagerUtil* getInstance();

  void getClerkInfoById(int clerkId, ClerkInstanceVo& clerk);
  void getAllClerkInfo(Clerks& clerks);
  int getOpenLevelByPosAndDepartment(int level, int department);
  int getNeedNumByLevel(int level);

  double getWoundPerAdd(const Clerks& clerks, int wound);  // the part of an injury's loss that is saved
  // Kind 1: points, kind 2: a fraction, of the clerks on the post.
  double getManagerCoachAdd(const Clerks& clerks, int post, int kind, int formationId);
  // Adds to the coaches' attributes (20 to 27), which the team state takes over.
  void calcCoachBattleProperty(IntDictionary& attributes, int mode);
  void updateCoachBonus();  // the club's whole bonus from its coaches; the players' ratings are left as they are
};
