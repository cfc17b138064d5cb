#pragma once
#include "Data/Table.h"

// A buff that a club can choose in the summit cup.
struct SummitBuffVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, MinType)
  FIELD(int, BuffType)  // picture "summit_buff%d.png"
  FIELD(std::string, Name)
  FIELD(std::string, BuffDesc)
};

class CommonGlobalLeagueBuff : public Reader<CommonGlobalLeagueBuff> {
 public:
  void getAllBuffInfo(Dictionary<SummitBuffVo>& buffs);
};
