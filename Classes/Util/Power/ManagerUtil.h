#pragma once
#include "Data/Club/ManagerData.h"

// Computes the bonuses of the clerks in the office.
class ManagerUtil : public Object {
 public:
  using Clerks = Dictionary<ClerkInstanceVo>;
  static ManagerUtil* getInstance();

  void getClerkInfoById(int clerkId, ClerkInstanceVo& clerk);
  void getAllClerkInfo(Clerks& clerks);
  int getOpenLevelByPosAndDepartment(int level, int department);
  int getNeedNumByLevel(int level);

  double getWoundPerAdd(const Clerks& clerks, int wound);  // the part of an injury's loss that clerks prevent
  // Returns the bonus of the clerks on a post. Kind 1: points; kind 2: a fraction.
  double getManagerCoachAdd(const Clerks& clerks, int post, int kind, int formationId);
  // Adds the clerks' bonus to the coaches' attributes (20 to 27), and stores the result in the team state.
  void calcCoachBattleProperty(IntDictionary& attributes, int mode);
  void updateCoachBonus();  // computes the club's whole bonus from its coaches again, but no ratings of players
};
