#pragma once
#include <vector>

#include "Data/Record.h"

// The promotion melee: three clans fight over the points of a map.

struct PromoteMeleePlayerVo : BaseObject {
  FIELD(int, PlayerId)  // 0: an empty place
  FIELD(int, Zhanli)    // his power
  FIELD(int, Position)
};

// The team with which the player takes part.
struct PromoteMeleeAmbInfoVo : BaseObject {
  enum Phase { kPreparing = 1, kOver = 4 };
  FIELD(int, Worth)
  FIELD(int, Score)
  FIELD(int, MatchStatus)   // 1: the team can't enter the map
  FIELD(int, TimeStatus)    // a Phase, or one between them
  FIELD(int, BattleStatus)  // 1: its players must be adjusted
  FIELD(int, Fw)
  FIELD(int, Mf)
  FIELD(int, Df)
  std::vector<Ref<PromoteMeleePlayerVo>> playerArray;  // the starters
};

// A point of the map.
struct PromoteMeleeGrapVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, Icon)
  FIELD(int, PerScore)  // score that the point brings per interval
  FIELD(int, Level)
  FIELD(int, Number)                  // on the map
  FIELD(std::string, NeighborNumber)  // "3#4#11"
  FIELD(int, Durability)
  FIELD(int, RemainDurability)
  FIELD(std::string, Name)
  FIELD(int, CorpsId)        // clan whose home the point is
  FIELD(int, OccupyCorpsId)  // clan that holds the point; 0: none
  FIELD(std::string, OccupyCorpsName)
  FIELD(std::string, OccupyUid)  // member who holds the point
  FIELD(std::string, OccupyName)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(int, IsEnemy)
  FIELD(int, IsOwn)  // 1: the player is at this point

  int owner() const { return mOccupyCorpsId > 0 ? mOccupyCorpsId : mCorpsId; }
  bool isStronghold() const { return mType == 3 || mType == 4; }
};

// The player's clan.
struct PromoteMeleeTeamVo : BaseObject {
  FIELD(int, CorpsId)
  FIELD(int, Score)
  FIELD(int, PointNum)
  FIELD(int, PerScore)
  // The next three fields are about the clan's best member.
  FIELD(std::string, TeamName)
  FIELD(int, Channel)
  FIELD(int, Sid)
};

// The player himself.
struct PromoteMeleeUserInfoVo : BaseObject {
  enum Place { kNowhere = 0, kHolding = 1, kAttacking = 2 };
  FIELD(std::string, Name)  // name of his point
  FIELD(int, Durability)
  FIELD(int, TotalDurability)
  FIELD(int, IsOwn)       // a value of Place
  FIELD(int, Num)         // challenges left
  FIELD(int, BuyDiamond)  // price of one more challenge
  FIELD(int, Score)
};

struct PromoteMeleeTeamListVo : BaseObject {
  FIELD(int, CorpsId)
  FIELD(int, Score)
};

// The present or final result of a clan.
struct PromoteMeleeAccInfoVo : BaseObject {
  FIELD(int, CorpsId)
  FIELD(std::string, CorpsName)
  FIELD(int, PointNum)
  FIELD(int, PerScore)
  FIELD(int, Score)
  FIELD(int, Number)
};

struct PromoteMeleeTgMemberVo : BaseObject {
  FIELD(int, Icon)
  FIELD(std::string, TeamName)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(int, Num)
  FIELD(int, Score)
};

// The whole state of the map.
struct PromoteMeleeMainVo : BaseObject {
  enum Status { kWaiting = 0, kFighting = 1, kEnded = 2 };
  FIELD(int, Status)
  FIELD(int, CountDown)  // seconds to the next status
  FIELD(int, Level)
  FIELD(int, LeaderStatus)                  // 1: the player has a second way to attack strongholds
  FIELD(int, MyRank)                        // final rank of the player's clan
  Dictionary<PromoteMeleeGrapVo> pointDic;  // by number
  Dictionary<PromoteMeleeTeamListVo> teamListDic;
  Dictionary<PromoteMeleeAccInfoVo> accountListDic;  // the final standings
  PromoteMeleeTeamVo teamInfo;
  PromoteMeleeUserInfoVo userInfo;

  // Returns whether the point is the clan's home, or next to a point of the clan.
  bool borders(const PromoteMeleeGrapVo& point, int clanId) const;
};
