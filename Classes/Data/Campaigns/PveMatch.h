#pragma once
#include "Data/Table.h"

// A match of one campaign category.
struct PveMatchVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Icon)
  FIELD(int, PositionX)
  FIELD(int, PositionY)
  FIELD(int, Tili)  // stamina that it costs
  FIELD(int, Count)
  FIELD(int, resetDiamond)
  FIELD(int, PropType1)  // rewards
  FIELD(int, PropId1)
  FIELD(int, PropType2)
  FIELD(int, PropId2)
  FIELD(int, PrevId)  // match to finish before this one opens
  FIELD(bool, Boss)
};

class PveMatch : public Reader<PveMatch> {
 public:
  void getPveMatchByCountry(int categoryId, Dictionary<PveMatchVo>& matches);
};
