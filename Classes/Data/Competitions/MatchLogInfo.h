#pragma once
#include "Data/Table.h"

// The text and pictures that the playback shows for one kind of match action. The numbers for heads and skills are
// indexes into the action's list of arguments; negative: none.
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
