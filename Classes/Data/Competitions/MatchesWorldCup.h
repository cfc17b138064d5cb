#pragma once
#include "Data/Table.h"

// A stage of the world-cup challenge.
struct MatchesWorldCupVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(int, Type)
  FIELD(int, Icon)
  FIELD(int, Param)     // number of the stage within its type
  FIELD(int, PlayerId)  // the computer's lineup
};

class MatchesWorldCup : public Reader<MatchesWorldCup> {
 public:
  void getWorldCupDicByType(int type, Dictionary<MatchesWorldCupVo>& stages);
  void getWorldCupMatchInfo(int type, int param, MatchesWorldCupVo& stage);
  void getWorldCupMatchInfoByPveId(int id, MatchesWorldCupVo& stage);
  int getMatchPlayerById(int id);
};
