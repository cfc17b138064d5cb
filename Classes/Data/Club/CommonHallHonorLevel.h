#pragma once
#include "Data/Table.h"

// One level of a goal in the hall of honour.
struct GuideGloryGoalVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, GoalLevel)
  FIELD(std::string, GoalName)
  FIELD(std::string, ConditionDesc)
  FIELD(std::string, AdditionDesc)
  FIELD(std::string, MainDesc)      // additional bonus if the club is the home team
  FIELD(std::string, Condition)     // players as "player-star"; "#" separates players, "@" groups and "$" alternatives
  FIELD(std::string, Addition)      // "attribute-type-value@..."; type 1: points, 2: percent
  FIELD(std::string, MainAddition)  // additional bonus of the home team, in the same form
  FIELD(int, OpenStatus)
  FIELD(int, Pos)  // lineup positions that get the bonuses
  FIELD(int, MainPos)
};

class CommonHallHonorLevel : public Reader<CommonHallHonorLevel> {
 public:
  void getAllHonorLevelData(TextDictionary<GuideGloryGoalVo>& levels);          // by "goalId_goalLevel"
  void getAllHonorLevelById(Dictionary<GuideGloryGoalVo>& levels, int goalId);  // by index
};
