#pragma once
#include "Data/Coaches/CoachData.h"
#include "Data/Coaches/CoachGrow.h"
#include "Data/Coaches/CoachHallData.h"
#include "Data/Records/CoachInfoVo.h"

inline constexpr int kCoachTopStar = 7, kCoachTopQuality = 3, kCoachTopAwakening = 7;
inline constexpr int kCoachTactics = 10, kCoachLuaTactics = 6;

// Return whether the coach can take the next step: he is below the limit, and the club has the cards and items.
bool coachCanAdvance(const CoachInstanceVo& coach);
bool coachCanAwaken(const CoachInstanceVo& coach);

// Computes the values of coaches, and the club's bonus. The bonus is computed in steps, from the coaches in the hall
// (updateCoachBattleDic): calcCoachBattleAddedProperty, ManagerUtil::calcCoachBattleProperty,
// calcCoachFormateAddedProperty. Its attributes are 20 shooting, 21 passing, 22 dribbling, 23 clearance, 24 tackling,
// 25 marking, 26 saves and 27 one-on-one.
class CoachUtil : public Object {
 public:
  using Coaches = Dictionary<CoachInstanceVo>;
  static CoachUtil* getInstance();
  void purgeSelf() { *this = CoachUtil(); }

  FIELD(int, SyncZhuangtaiFlag)
  FIELD(int, SyncCoachListFlag)  // 1: the list has to be loaded again
  FIELD(int, CoachBuildStatus)   // 1: the coach hall is built
  FIELD(int, StudyDiamond)       // the price of studying a formation
  FIELD(int, AwakeProNum)        // number of awakening items
  FIELD(bool, HasGetAllCoach)    // whether the whole list was loaded

  int getCoachTacticsGrowAdd(int star, int quality);
  void getCoachTacticsGrow(int star, int quality, CoachGrowVo& row);
  void getCoachPosOpenDic(Dictionary<CoachHallBitVo>& places);

  // Computes the values for the coach's star, level and awakening. "rows": all rows of CoachGrow; null: looks up the
  // one row.
  void calcCoachDataItem(CoachInstanceVo& coach, const TextDictionary<CoachGrowVo>* rows = nullptr);
  void calcCoachBattleAddedProperty(const Coaches& coaches, IntDictionary& attributes);
  void calcCoachFormateAddedProperty(const Coaches& coaches, IntDictionary& attributes);
  int checkAwakeTip(int coachId);  // 1: the coach can be awakened; coachId 0: any coach

  // Changes each of the attributes 20 to 27 that exists, and stores all of them in the team state.
  template <class F>
  static void changeAttributes(IntDictionary& attributes, F&& change) {
    for (int key = 20; key <= 27; ++key)
      if (const Box<int>* value = attributes.at(key)) attributes.set(key, make<Box<int>>(change(value->value)));
    takeAttributes(attributes);
  }
  static void takeAttributes(const IntDictionary& attributes, CoachInfoVo& into);
  // Adds up the bonuses of all coaches for the tactics 1 to "count". "tactic": the field with the tactic that a coach
  // masters.
  static void addUpTactics(const Coaches& coaches, int CoachInstanceVo::*tactic, int count, CoachInfoVo& into);

 private:
  static void takeAttributes(const IntDictionary& attributes);  // stores them in the team state
};
