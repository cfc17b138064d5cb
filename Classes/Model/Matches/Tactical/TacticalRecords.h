#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Data/Records/PlayerInstanceVo.h"

// How the tactical campaign stands: the whole of it on a map's answer, parts after events and purchases.
struct TacticalMatchInfoVo : BaseObject {
  FIELD(int, Stage)
  FIELD(int, ShowStatus)  // 1: the phase is over, the next one is awaited
  FIELD(int, CountDown)   // seconds of this phase
  FIELD(int, CurMorale)
  FIELD(int, MaxMorale)
  FIELD(std::string, Route)  // where the hero has walked: id#id ...; the last one is his block
  FIELD(int, BuyNum)         // purchases of morale that are left
  FIELD(int, LastOrderId)    // the tactic chosen last
  FIELD(int, InitVal)        // the value of the team

  // The second map only.
  FIELD(int, MoveNum)
  FIELD(int, BuyMoveNum)         // purchases of moves that are left
  FIELD(std::string, OpenRoute)  // the road that is open
  FIELD(int, AutoAdd)            // 1: morale is bought by itself
  FIELD(int, KidVal)
  FIELD(int, CurPointId)
  FIELD(int, ChallengePoint)
};

// A place in the ranking of a stronghold.
struct TacticalMatchRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, UserName)
  FIELD(std::string, UserUid)
  FIELD(int, UserChannel)
  FIELD(int, UserSid)
  FIELD(int, Morale)
  FIELD(int, ClubId)
  FIELD(int, MyRank)  // the user's own
  Dictionary<GoodsExVo> awardDic;
};

// Whom the club has recruited for the campaign.
struct TacticalRecruitMainVo : BaseObject {
  FIELD(int, MatchStaus)  // 0 recruiting, 1 first map, 2 second map
  FIELD(int, ShowStatus)
  FIELD(int, RemainTime)  // seconds
  FIELD(int, CurNum)
  FIELD(int, MaxNum)
  Dictionary<PlayerInstanceVo> recruitPlayerDic;  // by player id
};
