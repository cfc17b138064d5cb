#pragma once
#include "Data/Record.h"

// A piece of equipment: a definition from the table, or an owned piece.
struct EquipmentInstanceVo : BaseObject {
  FIELD(long long, Id)  // id of an owned piece; 0 in a definition
  FIELD(int, Eid)       // id of the definition
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Icon)
  FIELD(int, Image)
  FIELD(int, Category)
  FIELD(int, Star)
  FIELD(long long, Pid)  // the player who wears it; 0: nobody
  FIELD(int, Level)
  FIELD(int, LevelLimit)
  FIELD(int, AddType1)  // attribute of the main bonus
  FIELD(int, AddValueType1)
  FIELD(int, AddGrow1)  // tenths for each level
  FIELD(int, AddBase1)
  FIELD(int, AddType2)
  FIELD(int, AddValueType2)
  FIELD(int, AddGrow2)
  FIELD(int, AddBase2)
  FIELD(std::string, Road)  // where it can be obtained
  FIELD(int, InitStar)
  FIELD(int, RelationId)
  FIELD(int, Recruit)
  FIELD(long long, Pid2)  // the wearer in the euro cup's lineup
  FIELD(std::string, Uid)
  FIELD(int, ProvideId)
  FIELD(int, Number)    // number by which the equipment collection recognizes the piece
  FIELD(int, AuthType)  // attribute of the bonus from identification; 0: not identified
  FIELD(int, AuthValue)
  FIELD(int, AuthCount)
  FIELD(int, RemouldItemType)  // option chosen for the last remould; 0: not loaded yet
  FIELD(int, LockStatus)
  // If this piece is the soul of another one (its host):
  FIELD(long long, SoulPayerId)  // the host's wearer
  FIELD(long long, SoulEquipId)  // the host
  FIELD(int, SoulPosition)       // the slot on the host
};
