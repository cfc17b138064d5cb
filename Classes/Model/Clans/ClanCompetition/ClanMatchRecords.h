#pragma once
#include <vector>

#include "Model/Clans/Clan/ClanStandings.h"

// One of the two formations of a match.
struct ClanMatchSide {
  int id = 0, formation = 0;
  int icon = 0;  // 0: no clan yet
  std::string name;
  int score = 0;
  int win = 0, draw = 0, fail = 0;
};

struct ClanMatchMainVo : BaseObject {
  enum Status { kNotPlayed = 0, kDecided = 2 };
  FIELD(std::string, MatchDate)
  FIELD(std::string, SeasonWeek)
  FIELD(int, MatchStatus)
  ClanMatchSide home, visiting;
};

// A match of the league's list, or of the championship's bracket.
struct ClanMatchListVo : ClanMatchMainVo {
  enum Winner { kHome = 1, kVisiting = 2 };
  FIELD(int, Id)
  FIELD(int, MatchLevel)
  FIELD(int, MatchGroup)
  FIELD(int, WinStatus)  // in the bracket only
};

// One of the two members of a duel.
struct ClanDuelSide {
  std::string uid, teamName;
  int icon = 0;  // 0: nobody
  int channel = 0, sid = 0, score = 0;
  int insprie = 0, taunt = 0;  // percent
  int add = 0, topAdd = 0;     // what the duel brings his formation
};

// A duel within a match.
struct ClanUserMatchVo : BaseObject {
  enum Status { kWaiting = 0, kPlayed = 1, kBye = 2 };
  FIELD(int, Type)
  FIELD(std::string, MatchDate)
  FIELD(int, MatchStatus)
  FIELD(int, MatchLogId)  // below 1: no replay
  ClanDuelSide home, visiting;
};

// The championship's bracket.
struct ClanJinBiaoSaiVo : BaseObject {
  static constexpr int kMatches = 7;
  FIELD(int, MatchLevel)  // the round: 1 quarter-finals, 2 semi-finals, 3 final
  FIELD(int, CorpsId)
  Dictionary<ClanMatchListVo> matchDic;  // 1 to 4, 5 and 6, 7
};

// One of the clan's six teams of members.
struct ClanFormationInfoVo : BaseObject {
  FIELD(int, CorpsType)     // the player's rank in the clan
  FIELD(int, TeamStatus)    // 1: he may arrange it
  FIELD(int, Formation)     // its number
  FIELD(int, MyFormation)   // 0: he is in none
  FIELD(int, BattleStatus)  // 1: he may not change now
  Dictionary<ClanMatchOrderVo> teamDic;
  IntDictionary formationDic;  // by number; 1: it can be looked at
};
