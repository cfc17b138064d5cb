#pragma once
#include "Data/Record.h"

// The present stage of the club's qualifying match.
struct QualifyingPollingVo : BaseObject {
  enum Status { NoMatch, Searching, Picking, LiningUp };
  enum Readiness { Waiting = 1, Ready = 3 };  // Waiting: for the opponent; Ready: both clubs are

  FIELD(int, MatchSatus)
  FIELD(int, RemainTime)  // seconds left of the turn, or of the lineup phase
  FIELD(int, MyFirst)
  FIELD(int, IsMyTurn)
  FIELD(int, Turn)
  FIELD(std::string, MyPlayerIds)  // "11,12,13", like the other lists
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
  FIELD(std::string, PlayerList)  // all players that can be picked
  FIELD(int, Prepare)             // a value of Readiness
};
