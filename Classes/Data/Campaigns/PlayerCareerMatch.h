#pragma once
#include "Data/Records/CareerMatchVo.h"
#include "Data/Table.h"

// A match of the player career. The counts and stars come from the server.
struct PlayerCareerMatchVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(std::string, MatchName)
  FIELD(int, Time)  // the year on its badge
  FIELD(int, MatchIcon)
  FIELD(std::string, MatchDesc)
  FIELD(int, MatchCount)   // attempts a day, and again after each reset
  FIELD(int, MatchPlayer)  // the computer's lineup
  FIELD(int, Tili)         // stamina that it costs
  FIELD(int, PreMatchId)
  FIELD(int, ResetDiamond)
  FIELD(int, PropType1)  // rewards
  FIELD(int, PropId1)
  FIELD(int, PropType2)
  FIELD(int, PropId2)
  FIELD(int, BossStatus)
  FIELD(int, Count)            // attempts used, out of MatchCount
  FIELD(int, ResetCount)       // resets used today
  FIELD(int, TotalResetCount)  // resets allowed today
  FIELD(int, Star)
  FIELD(int, Club)  // 0: all clubs
  FIELD(int, CategoryId)
  FIELD(int, MatchId)
};

// A career match for the help assistant.
struct HelpCareerLevelVo : BaseObject {
  FIELD(int, Id)    // number within its category, 1 to 8
  FIELD(int, Type)  // 1 normal, 2 elite
  FIELD(int, CategoryId)
  FIELD(int, MatchId)
  FIELD(int, MatchCount)
  FIELD(int, Tili)
  FIELD(int, ResetDiamond)
  FIELD(int, CurNum)
  FIELD(int, MaxNum)
  FIELD(int, ResetNum)
  IntDictionary diamondList;  // prices of the resets
};

class PlayerCareerMatch : public Reader<PlayerCareerMatch> {
 public:
  void getPlayerCareerMatchInfoDicById(int club, int categoryId, int type, Dictionary<PlayerCareerMatchVo>& matches);
  void getCareerMatchInfoById(int club, int matchId, CareerMatchVo& stage);
  int getMatchPlayerId(int club, int matchId);
  void getPlayerCareerMatchInfoDicById2(int club, int categoryId, Dictionary<HelpCareerLevelVo>& matches);
};
