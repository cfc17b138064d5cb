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
  FIELD(int, WinStatus)  // a value of Winner; only in the bracket
};

// One of the two members of a duel.
struct ClanDuelSide {
  std::string uid, teamName;
  int icon = 0;  // 0: nobody
  int channel = 0, sid = 0, score = 0;
  int insprie = 0, taunt = 0;  // percent
  int add = 0, topAdd = 0;     // what the duel brings the member's formation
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
  Dictionary<ClanMatchListVo> matchDic;  // quarter-finals 1 to 4, semi-finals 5 and 6, final 7
};

// One of the clan's six teams of members.
struct ClanFormationInfoVo : BaseObject {
  FIELD(int, CorpsType)     // the player's rank in the clan
  FIELD(int, TeamStatus)    // 1: the player may arrange this formation
  FIELD(int, Formation)     // number of this formation
  FIELD(int, MyFormation)   // number of the player's formation; 0: none
  FIELD(int, BattleStatus)  // 1: the player can't change his formation now
  Dictionary<ClanMatchOrderVo> teamDic;
  IntDictionary formationDic;  // by number of the formation; 1: it can be viewed
};
