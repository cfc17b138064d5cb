/*
 * Declares a record of plain fields without logic of its own; nothing here checks ranges or ties
 * one field to another.
 */
#pragma once
#include "Data/Record.h"

// A skill of a player.
struct SkillVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Icon)
  FIELD(int, Type)
  FIELD(int, TypeRate)
  FIELD(int, AddValueType1)
  FIELD(int, AddValueType2)
  FIELD(int, AddValueType3)
  FIELD(int, Rate)
  FIELD(int, LevelLimit)
  FIELD(int, Action)
  FIELD(int, AddType)
  FIELD(int, Quality)
  FIELD(int, FetterAtt)
};
