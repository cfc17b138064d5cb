#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Data/Records/PlayerInstanceVo.h"

// The state of the tactical campaign. Only the response with a map has all of it; events and purchases update a part.
struct TacticalMatchInfoVo : BaseObject {
  FIELD(int, Stage)
  FIELD(int, ShowStatus)  // 1: this phase is over, and the next one has not begun
  FIELD(int, CountDown)   // seconds until this phase ends
  FIELD(int, CurMorale)
  FIELD(int, MaxMorale)
  FIELD(std::string, Route)  // ids of the blocks on the hero's way, id#id...; he is on the last one
  FIELD(int, BuyNum)         // number of times that morale can still be bought
  FIELD(int, LastOrderId)    // the tactic that was chosen last
  FIELD(int, InitVal)        // value of the team

  // Only on the second map:
  FIELD(int, MoveNum)
  FIELD(int, BuyMoveNum)         // number of times that moves can still be bought
  FIELD(std::string, OpenRoute)  // ids of the open blocks, id#id...
  FIELD(int, AutoAdd)            // 1: morale is bought automatically
  FIELD(int, KidVal)
  FIELD(int, CurPointId)
  FIELD(int, ChallengePoint)
};

// A row in the ranking of a stronghold.
struct TacticalMatchRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, UserName)
  FIELD(std::string, UserUid)
  FIELD(int, UserChannel)
  FIELD(int, UserSid)
  FIELD(int, Morale)
  FIELD(int, ClubId)
  FIELD(int, MyRank)  // rank of the user's own club
  Dictionary<GoodsExVo> awardDic;
};

// The state of recruiting, with the players whom the club has recruited.
struct TacticalRecruitMainVo : BaseObject {
  FIELD(int, MatchStaus)  // 0: recruiting, 1: first map, 2: second map
  FIELD(int, ShowStatus)
  FIELD(int, RemainTime)  // in seconds
  FIELD(int, CurNum)
  FIELD(int, MaxNum)
  Dictionary<PlayerInstanceVo> recruitPlayerDic;  // by player id
};
