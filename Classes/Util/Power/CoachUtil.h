#pragma once
#include "Data/Coaches/CoachData.h"
#include "Data/Coaches/CoachGrow.h"
#include "Data/Coaches/CoachHallData.h"
#include "Data/Records/CoachInfoVo.h"

inline constexpr int kCoachTopStar = 7, kCoachTopQuality = 3, kCoachTopAwakening = 7;
inline constexpr int kCoachTactics = 10, kCoachLuaTactics = 6;

// With the cards and items at hand.
bool coachCanAdvance(const CoachInstanceVo& coach);
bool coachCanAwaken(const CoachInstanceVo& coach);

// What coaches are worth. The club's bonus is made in steps, from the coaches in the hall (updateCoachBattleDic):
// calcCoachBattleAddedProperty, ManagerUtil::calcCoachBattleProperty, calcCoachFormateAddedProperty. Its attributes are
// 20 shooting, 21 passing, 22 dribbling, 23 clearance, 24 tackling, 25 marking, 26 saves and 27 one-on-one.
class CoachUtil : public Object {
 public:
  using Coaches = Dictionary<CoachInstanceVo>;
  static CoachUtil* getInstance();
  void purgeSelf() { *this = CoachUtil(); }

  FIELD(int, SyncZhuangtaiFlag)
  FIELD(int, SyncCoachListFlag)  // 1: the list has to be fetched again
  FIELD(int, CoachBuildStatus)   // 1: the coach hall stands
  FIELD(int, StudyDiamond)       // the price of studying a formation
  FIELD(int, AwakeProNum)        // awakening items held
  FIELD(bool, HasGetAllCoach)    // the whole list has been fetched

  int getCoachTacticsGrowAdd(int star, int quality);
  void getCoachTacticsGrow(int star, int quality, CoachGrowVo& row);
  void getCoachPosOpenDic(Dictionary<CoachHallBitVo>& places);

  // The values at the coach's star, level and awakening. "rows" are all of CoachGrow; none: the one row is looked up.
  void calcCoachDataItem(CoachInstanceVo& coach, const TextDictionary<CoachGrowVo>* rows = nullptr);
  void calcCoachBattleAddedProperty(const Coaches& coaches, IntDictionary& attributes);
  void calcCoachFormateAddedProperty(const Coaches& coaches, IntDictionary& attributes);
  int checkAwakeTip(int coachId);  // 1: the coach can be awakened, or any of them for 0

  // Changes each of the attributes 20 to 27 that is there, and gives all of them to the team state.
  template <class F>
  static void changeAttributes(IntDictionary& attributes, F&& change) {
    for (int key = 20; key <= 27; ++key)
      if (const Box<int>* value = attributes.at(key)) attributes.set(key, make<Box<int>>(change(value->value)));
    takeAttributes(attributes);
  }
  static void takeAttributes(const IntDictionary& attributes, CoachInfoVo& into);
  // The sums of all coaches, for the tactics from 1 to "count"; "tactic" tells which one a coach masters.
  static void addUpTactics(const Coaches& coaches, int CoachInstanceVo::*tactic, int count, CoachInfoVo& into);

 private:
  static void takeAttributes(const IntDictionary& attributes);  // into team state
};
