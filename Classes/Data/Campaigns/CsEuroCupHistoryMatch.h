#pragma once
#include "Data/Table.h"

struct CsEuroCupHistoryCategoryVo;

// A historic match of the euro cup.
struct CsEuroCupHistoryMatchVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, CategoryId)
  FIELD(std::string, Name)
  FIELD(std::string, Team1)
  FIELD(std::string, Team2)
  FIELD(int, Icon1)
  FIELD(int, Icon2)
  FIELD(std::string, PositionName)
  FIELD(std::string, Content)
  FIELD(int, Sort)
  FIELD(std::string, SpecialName)
  FIELD(int, RobotId)  // the computer's lineup
  FIELD(int, AtkScore)
  FIELD(int, DefScore)
};

class CsEuroCupHistoryMatch : public Reader<CsEuroCupHistoryMatch> {
 public:
  // Adds the matches to their chapters.
  void getCsEuroCupHistoryMatchDic(Dictionary<CsEuroCupHistoryCategoryVo>& chapters);
};
