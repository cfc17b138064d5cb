#pragma once
#include "Data/Table.h"

// A stage of the legend tower.
struct MatchesLegendVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, MatchIcon)
  FIELD(std::string, MatchName)
  FIELD(std::string, MatchDesc)
  FIELD(int, MatchPlayer)  // the computer's lineup
  FIELD(int, MatchNumber)
  FIELD(int, MatchAwardType)  // 1: a special stage, with its own animation
  FIELD(int, MatchAwardCount)
  FIELD(int, PropType1)  // rewards
  FIELD(int, PropId1)
  FIELD(int, PropType2)
  FIELD(int, PropId2)
  FIELD(int, PropNum1)
  FIELD(int, PropNum2)
  FIELD(int, Status)  // 1: found in the table
};

class MatchesLegendMatch : public Reader<MatchesLegendMatch> {
 public:
  void getMatchesLegendInfoById(int id, MatchesLegendVo& stage);
  int getMatchPlayerId(int id);
};
