#pragma once
#include "Data/Record.h"

// A step of a player's remould or senior remould with the bonus that it points to.
struct PlayerReformAddVo : BaseObject {
  FIELD(int, Id)  // id of the bonus
  FIELD(int, Type)
  FIELD(int, Level)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, MinType)
  FIELD(int, AddValue1)
  FIELD(int, AddValue2)
  FIELD(int, AddValue3)
  FIELD(std::string, AddValue4)  // choices of a senior step: "12-15"
  FIELD(int, MaxLevel)
  FIELD(int, PropId1)  // costs
  FIELD(int, PropNum1)
  FIELD(int, PropId2)
  FIELD(int, PropNum2)
  FIELD(int, CurLevel)  // level that the player has reached
  FIELD(int, Coin)
  FIELD(int, Id2)  // id of the step
  FIELD(int, PlayerId)
  FIELD(int, Position)  // 1 to 6 the main steps, 7 to 12 the others
  FIELD(int, ReformId)
  FIELD(int, PreId)  // position that must be complete before this one opens
  FIELD(int, ReformType)
  FIELD(int, ReformStatus)  // 0: has levels; 1: a choice that can be made again
  FIELD(bool, OpenStatus)
};
