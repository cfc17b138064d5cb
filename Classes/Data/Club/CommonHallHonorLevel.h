#pragma once
#include "Data/Table.h"

// One level of a goal in the hall of honour.
struct GuideGloryGoalVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, GoalLevel)
  FIELD(std::string, GoalName)
  FIELD(std::string, ConditionDesc)
  FIELD(std::string, AdditionDesc)
  FIELD(std::string, MainDesc)      // when it is the club's main goal
  FIELD(std::string, Condition)     // alternatives "$", groups "@", players "#", each player-star
  FIELD(std::string, Addition)      // attribute-type-value@...; type 1 points, 2 percent
  FIELD(std::string, MainAddition)  // the same
  FIELD(int, OpenStatus)
  FIELD(int, Pos)  // lineup positions that the bonuses are for
  FIELD(int, MainPos)
};

class CommonHallHonorLevel : public Reader<CommonHallHonorLevel> {
 public:
  void getAllHonorLevelData(TextDictionary<GuideGloryGoalVo>& levels);          // by goal_level
  void getAllHonorLevelById(Dictionary<GuideGloryGoalVo>& levels, int goalId);  // under 0, 1, 2 ...
};
