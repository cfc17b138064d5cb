#pragma once
#include "Data/Table.h"

// An option of the tactics panel: four settings each for attack, defence and organisation.
struct TacticsAttInfoTwoVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(std::string, Name)
  FIELD(int, AtkPosition)
  FIELD(int, AtkXt)
  FIELD(int, AtkZyd)
  FIELD(int, AtkJz)
  FIELD(int, DefPosition)
  FIELD(int, DefMs)
  FIELD(int, DefYpd)
  FIELD(int, DefCqqd)
  FIELD(int, OrgPosition)
  FIELD(int, OrgFs)
  FIELD(int, OrgDq)
  FIELD(int, OrgFj)
  FIELD(int, AtkTactics)  // only in the club's own option
  FIELD(int, DefTactics)
};

class TacticsAttInfoTwo : public Reader<TacticsAttInfoTwo> {
 public:
  void getTacticsAttInfos(Dictionary<TacticsAttInfoTwoVo>& options);
  void getTacticsAttInfoById(int id, TacticsAttInfoTwoVo& option);
};
