#pragma once
#include "Data/Table.h"

// A task on which the office sends players. The server gives status, time left, position and players.
struct PlayerAppointVo : BaseObject {
  FIELD(std::string, PlayerId)
  FIELD(int, Id)
  FIELD(int, TaskId)
  FIELD(int, TaskStatus)
  FIELD(int, CountDown)  // seconds
  FIELD(int, Position)
  FIELD(int, Star)
  FIELD(std::string, Title)
  FIELD(std::string, Desc)
  FIELD(int, Icon)
  FIELD(int, PlayerNum)
  FIELD(std::string, Tip)
  FIELD(int, CostTime)  // seconds
  FIELD(int, CostEnergy)
};

// What a player adds to the success of a task.
struct TaskaAditionVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, TaskId)
  FIELD(int, Star4)  // for a player with four stars, and so on
  FIELD(int, Star5)
  FIELD(int, Star6)
  FIELD(int, Star7)
  FIELD(int, Star8)
  FIELD(int, Level50)  // for a player up to level 50, and so on
  FIELD(int, Level60)
  FIELD(int, Level70)
  FIELD(int, Level80)
  FIELD(int, Position)  // bits of the positions that the task favours
  FIELD(int, SpecifcPosition)
  FIELD(int, OtherPosition)
};

class PlayerAppointData : public Reader<PlayerAppointData> {
 public:
  void getTaskDetailById(int taskId, PlayerAppointVo& task);
  void getTaskaAditionVoById(int taskId, TaskaAditionVo& addition);
};
