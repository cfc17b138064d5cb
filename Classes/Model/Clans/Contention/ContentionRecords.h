#pragma once
#include "Data/Record.h"

// The present stage of the contention, and the player's remaining challenges.
struct ContentionStateVo : BaseObject {
  enum Stage { kNoStage = 0, kArranging = 2, kFirstAttack = 4, kSecondAttack = 6, kLastWindow = 7, kOver = 8 };
  static constexpr bool isAttackWindow(int window) { return window == kFirstAttack || window == kSecondAttack; }

  FIELD(int, DayStatus)     // 1 to 3 are days of the contention
  FIELD(int, TimeStatus)    // period: 1 and 2 are on the first day, 3 to 7 on the second
  FIELD(int, RemainTime)    // seconds left of that period
  FIELD(int, FreeCount)     // free challenges left
  FIELD(int, DiamondCount)  // challenges left that cost diamonds
  FIELD(int, ClubAdd)       // bonus of the society; in a stadium, bonus of its rooters

  int stage() const {
    const int window = mTimeStatus;
    if (mDayStatus == 1 && window >= 1 && window <= kArranging) return window;
    if (mDayStatus == 2 && window > kArranging && window <= kLastWindow) return window;
    return mDayStatus == 3 ? kOver : kNoStage;
  }
};

struct StadiumBoardVo : ContentionStateVo {
  FIELD(int, Type)              // of the map
  FIELD(std::string, Title)     // the society's notice
  FIELD(int, TitleStatus)       // 1: the player may give commands
  FIELD(std::string, Fighting)  // a line of news, in mark-up
};

// A stadium as seen by its defenders and attackers.
struct StadiumDefenceVo : ContentionStateVo {
  FIELD(std::string, StadiumName)
  FIELD(int, StadiumLevel)
  // The next three fields are the society that holds the stadium.
  FIELD(int, ClubId)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(int, RootersLevel)
  FIELD(int, FieldStatus)  // 1: fallen
  FIELD(int, GuildStatus)  // 1: the player commands its defence
  FIELD(int, MyStatus)     // 1: held by the player's society
};

// One stadium on the map.
struct SocietyStadiumInfoVo : BaseObject {
  FIELD(int, StadiumId)
  FIELD(std::string, StadiumName)
  FIELD(int, StadiumLevel)
  FIELD(int, ClubIcon)      // club whose home ground this is
  FIELD(int, Naijiu)        // durability in percent; below 1 it is breached
  FIELD(int, ClickStatus)   // 1: it can be entered
  FIELD(int, TargetStatus)  // 1: the target of the player's society
  FIELD(int, EnemyStatus)   // 1: held by an enemy society
  FIELD(int, StrikeStatus)
  FIELD(int, FiledClub)  // the holder; 0: none
  FIELD(int, Rank)
  FIELD(int, MyStatus)
  FIELD(int, Channel)
  FIELD(int, Sid)
};

// A defence position.
struct StadiumContentionVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(std::string, DefendUId)  // "": vacant
  FIELD(std::string, DefendName)
  FIELD(int, DurableMax)
  FIELD(int, CurDurable)
  FIELD(int, LimitLevel)
  FIELD(int, LimitChairman)
  FIELD(int, PosStatus)     // 1: the player may take it
  FIELD(int, StrikeStatus)  // 1: the attack is focused on it
};

// A command of the society's leaders.
struct SocietyTypeVo : BaseObject {
  enum Command { kTarget = 0, kAttack = 1, kActivate = 2, kFocus = 3 };

  FIELD(int, Type)
  FIELD(int, Status)  // not 0: available
  FIELD(int, MaxCount)
  FIELD(int, Count)    // number of uses
  FIELD(int, Diamond)  // price
};

struct SocietyMessageVo : BaseObject {
  enum Kind { kNews = 1, kDefeat = 2 };

  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(std::string, Content)  // mark-up
  FIELD(std::string, UpdateTime)
  FIELD(int, MatchStatus)  // not 0: revenged
  FIELD(int, Diamond)      // the price of the revenge
};

struct SocietyRevengeListVo : BaseObject {
  FIELD(int, Club)
  FIELD(std::string, Name)
  FIELD(int, Channel)
  FIELD(int, Sid)
};

struct SoStadiumContentionRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, Name)
  FIELD(int, Score)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(int, Club)
  // The next two fields are only set in the main page's ranking.
  FIELD(std::string, TypeName)
  FIELD(int, MyStatus)
};

// One of the societies that meet on the map.
struct ClubListVo : BaseObject {
  FIELD(int, Rank)
  FIELD(int, Sid)
  FIELD(int, Channel)
  FIELD(int, Club)
  FIELD(int, Type)
  FIELD(std::string, TypeName)
  FIELD(int, MyStatus)
};

// A society's record in the contention.
struct StadiumMatchMainVo : BaseObject {
  FIELD(int, Club)
  FIELD(int, DayStatus)
  FIELD(int, ClubSid)
  FIELD(int, ClubChannel)
  FIELD(int, Type)  // of the map
  FIELD(std::string, TypeName)
  FIELD(int, Score)
  FIELD(std::string, ChairmanName)
  FIELD(int, ChairmanSid)
  FIELD(int, ChairmanChannel)
  FIELD(int, OneCount)
  FIELD(int, TwoCount)
  FIELD(int, ThreeCount)
  FIELD(int, FourCount)
  FIELD(int, MatchStatus)  // 1: the map can be entered; 0, 2 and 3 are reasons why not
  FIELD(std::string, MatchDesc)
  Dictionary<ClubListVo> clubListDic;  // in the server's order, from 0
};
