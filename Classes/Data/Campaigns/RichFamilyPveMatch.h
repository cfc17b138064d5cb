#pragma once
#include "Data/Table.h"

// A match of one league of the elite-club challenge.
struct RichFamilyPveMatchVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(int, LeagueId)
  FIELD(int, Icon)
  FIELD(std::string, MatchDesc)
  FIELD(int, PositionX)
  FIELD(int, PositionY)
  FIELD(int, PlayerMatchId)  // the computer's lineup
  FIELD(int, PreMatchId)     // match to finish before this one opens
  FIELD(bool, Boss)
};

class RichFamilyPveMatch : public Reader<RichFamilyPveMatch> {
 public:
  void getPveMatchByLeagueId(int leagueId, Dictionary<RichFamilyPveMatchVo>& matches);
};
