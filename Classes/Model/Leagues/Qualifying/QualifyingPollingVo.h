#pragma once
#include "Data/Record.h"

// How the club's qualifying match stands.
struct QualifyingPollingVo : BaseObject {
  enum Status { NoMatch, Searching, Picking, LiningUp };
  enum Readiness { Waiting = 1, Ready = 3 };  // for the opponent; both

  FIELD(int, MatchSatus)
  FIELD(int, RemainTime)  // seconds, of the turn or of the lineup phase
  FIELD(int, MyFirst)
  FIELD(int, IsMyTurn)
  FIELD(int, Turn)
  FIELD(std::string, MyPlayerIds)  // "11,12,13", as the other lists
  FIELD(std::string, OppositionsPlayersIds)
  FIELD(int, Formation)
  FIELD(int, MyDan1)
  FIELD(int, MyDan2)
  FIELD(int, MyStar)
  FIELD(int, OppoDan1)
  FIELD(int, OppoDan2)
  FIELD(int, OppoStar)
  FIELD(int, OppoIcon)
  FIELD(int, OppoSid)
  FIELD(int, OppoChannel)
  FIELD(int, MySid)
  FIELD(int, MyChannel)
  FIELD(std::string, OppoTeamName)
  FIELD(int, Escape)  // 2: the opponent has left
  FIELD(int, MatchId)
  FIELD(std::string, PlayerList)  // the pool
  FIELD(int, Prepare)             // Readiness
};
