#pragma once
#include <vector>

#include "Data/Record.h"
#include "Data/Records/GoodsExVo.h"

// The player's own clan. No response fills all fields.
struct ClanMainVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(int, CorpsIcon)
  // The next four fields are the club that is named beside the clan.
  FIELD(std::string, CorpsUid)
  FIELD(std::string, CorpsName)
  FIELD(int, CoprsChannel)
  FIELD(int, CorpsSid)
  FIELD(int, Count)  // of members
  FIELD(int, MaxCount)
  FIELD(std::string, CorpsNotice)
  FIELD(int, NoticeStatus)  // not 0: the player may change notice and emblem
  FIELD(int, Rank)
  FIELD(std::string, RankDesc)
  FIELD(int, ExpLevel)
  FIELD(int, ExpMaxLevel)
  FIELD(int, Exp)
  FIELD(int, MaxExp)
  FIELD(int, OneCount)
  FIELD(int, TwoCount)
  FIELD(int, ThreeCount)
  FIELD(int, FourCount)
};

// Who may join a clan. Every other type lets anyone in.
struct JoinCondition {
  enum Type { kAnyone = 0, kTeamLevel = 1, kVipLevel = 2 };
  int type = kAnyone, level = 0;
  bool operator==(const JoinCondition&) const = default;
};

// A clan that can be joined.
struct ClanListVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, CorpsName)  // name of the clan itself, not of a club
  FIELD(int, Icon)
  // The next four fields are the club that is named beside the clan.
  FIELD(std::string, Uid)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(std::string, TeamName)
  FIELD(int, MaxCount)
  FIELD(int, Count)
  FIELD(int, JoinType)
  FIELD(int, JoinLevel)
  FIELD(int, Level)
  FIELD(std::string, CorpsMessage)  // message to applicants
  FIELD(int, Rank, 1)
  FIELD(std::string, RankDesc)
};

struct ClanMemberVo : BaseObject {
  enum Rank { kLeader = 1, kDeputy = 2, kMember = 3 };
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, Level)
  FIELD(int, Icon)
  FIELD(int, CorpsType)  // a value of Rank
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(int, Score)  // contribution
  FIELD(int, Fw)
  FIELD(int, Mf)
  FIELD(int, Df)
};

// An application to join.
struct ClanApprovalInfoVo : BaseObject {
  FIELD(int, Id)     // index in the list
  FIELD(int, NewId)  // number on the server
  FIELD(int, TeamIcon)
  FIELD(int, Level)
  FIELD(std::string, TeamUid)
  FIELD(std::string, TeamName)
  FIELD(int, TeamSid)
  FIELD(int, TeamChannel)
  FIELD(int, Fw)
  FIELD(int, Mf)
  FIELD(int, Df)
};

// ---- signing in

// One of the ways to sign in.
struct ClanSignInfoVo : BaseObject {
  enum Status { kOpen = 1, kSigned = 2 };
  FIELD(int, Type)
  FIELD(int, Exp)       // what the clan gains
  FIELD(int, CorpsNum)  // what the member gains
  FIELD(int, PropId)    // what it costs
  FIELD(int, PropNum)
  FIELD(int, SignStatus)
  FIELD(int, AddNum)
};

// The award for a number of the clan's sign-ins.
struct ClanSignAwardVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, NeedCount)
  FIELD(int, Count)
  FIELD(int, SignStatus)  // 0 not reached, 1 ready, 2 taken
  Dictionary<GoodsExVo> awardDic;
};

struct ClanSignMsgVo : BaseObject {
  FIELD(int, SignType)
  FIELD(int, Add)
  FIELD(std::string, TeamName)
  FIELD(int, Channel)
  FIELD(int, Sid)
};

// ---- the exchange of fragments

// A line of the exchange's log.
struct ClanTeamListVo : BaseObject {
  enum Kind { kAsked = 1, kGave = 2 };
  FIELD(std::string, GiveTeamName)  // the club that asked or gave
  FIELD(int, GiveChannel)
  FIELD(int, GiveSid)
  FIELD(int, DebrisId)
  FIELD(std::string, TeamName)  // the club that received
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(int, CorpsNum)
  FIELD(std::string, DebrisName)
  FIELD(int, Type)
};

// A member's open request for fragments.
struct ClanDebrisVo : BaseObject {
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(int, DebrisId)
  FIELD(int, NeedNum)
  FIELD(int, GiveNum)
  FIELD(int, Num)         // the player's number of these fragments
  FIELD(int, GiveStatus)  // 1: the player may give until the request is met; 2: he may not give
  FIELD(int, MyStatus)    // 1: the player's own request

  bool takesGifts() const { return mMyStatus != 1 && mGiveStatus != 2 && (mGiveStatus != 1 || mGiveNum < mNeedNum); }
};

struct ClanDebriseInfoVo : BaseObject {
  FIELD(int, ExchangeStatus)  // 1: the player may publish a request
  FIELD(int, AwardStatus)     // 1: the awards have just been granted
  std::vector<Ref<ClanTeamListVo>> teamListArr;
  Dictionary<ClanDebrisVo> debrisDic;
  Dictionary<GoodsExVo> awardDic;
};

// ---- lending players

struct ClanRentPlayerVo : BaseObject {
  FIELD(int, Comment)      // his rating
  FIELD(std::string, Id)   // of the card
  FIELD(std::string, Uid)  // of the card's owner
  FIELD(int, IndexId)      // of the offer
  FIELD(int, Level)
  FIELD(int, PlayerId)
  FIELD(std::string, RentUid)  // the club that has borrowed the player
  FIELD(std::string, RentName)
  FIELD(int, Star)
  FIELD(int, Status)
  FIELD(int, Gradation)
  FIELD(int, SkinId)
  // The next four fields: what a remould has changed; 0: nothing.
  FIELD(int, SelfPosition)
  FIELD(int, SkillId1)
  FIELD(int, PlayerType)
  FIELD(int, GrowType)
  FIELD(int, ReformLevel)
  FIELD(int, ReformCount)
  FIELD(int, ReformLevel7)
  FIELD(int, ReformLevel8)
  FIELD(int, ReformLevel9)
  FIELD(int, ReformLevel10)
};
