#pragma once
#include "Data/Table.h"

// What the playback says and shows for one kind of match action. Heads and skills are places in the action's list of
// arguments, from 0; negative: none.
struct MatchLogVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Desc)  // with a "%s" for each argument
  FIELD(int, Type)
  FIELD(int, Atkhead1)
  FIELD(int, Atkhead2)
  FIELD(int, Atkskill)
  FIELD(int, Defhead1)
  FIELD(int, Defhead2)
  FIELD(int, Defskill)
  FIELD(int, Atkid)
  FIELD(int, Atktext)
  FIELD(int, Defid)
  FIELD(int, Deftext)
  FIELD(int, Resid)
  FIELD(int, Restext)
  FIELD(int, Anim)
};

class MatchLogInfo : public Reader<MatchLogInfo> {
 public:
  void getAllInfo(Dictionary<MatchLogVo>& actions);
  void getMatchLogInfoById(int id, MatchLogVo& action);
};
