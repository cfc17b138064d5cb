#pragma once
#include "Data/Records/GoodsExVo.h"

// A tie of the bracket. A side that is still open has no name and the icon 0.
struct SocietyGuildBattleVo : BaseObject {
  enum Side { kHome = 1, kVisiting = 2 };

  FIELD(int, Id)
  FIELD(int, HomeIcon)
  FIELD(std::string, HomeName)
  FIELD(int, VisitingIcon)
  FIELD(std::string, VisitingName)
  FIELD(int, MatchStatus)        // the side that has won; 0: none yet
  FIELD(int, TopStatus)          // 1: a side can be supported
  FIELD(std::string, MatchTime)  // day of the match

  bool isDecided() const { return mMatchStatus == kHome || mMatchStatus == kVisiting; }
};

// One of the four games of a tie.
struct SocietyGuildBattleUserVo : BaseObject {
  FIELD(int, Type)  // number of the game
  FIELD(std::string, HomeName)
  FIELD(std::string, HomeUid)
  FIELD(int, HomeScore)
  FIELD(std::string, VisitingName)
  FIELD(std::string, VisitingUid)
  FIELD(int, VisitingScore)
  FIELD(int, MatchLog)  // the stored match; below 1: not played yet
};

struct SocietyGuildBattleLineupVo : BaseObject {
  FIELD(int, Type)  // the slot
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
};

struct SocietyGuildBattleAwardVo : BaseObject {
  FIELD(int, Level)
  Dictionary<GoodsExVo> awardArr;
};

// A club in a slot of the lineup, or in reserve.
struct SocietyLineupVo : BaseObject {
  FIELD(int, Type)  // the slot, 1 to 5; below 1 in reserve
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, Zhanli)
  FIELD(int, Front)
  FIELD(int, Middle)
  FIELD(int, Back)
};
