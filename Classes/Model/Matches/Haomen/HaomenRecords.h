#pragma once
#include "Data/Record.h"
#include "Data/Records/TeamRecords.h"

// A club of the day's map, or a match of the day.
struct NewHaomenMatchListVo : BaseObject {
  enum Status { kWaiting, kWon, kLost, kCurrent };
  enum Event { kNotDrawn, kEffectsOff, kSettled, kOpen, kNoEvent };
  static constexpr int kBoss = 13;  // the club after the twelve of the map

  FIELD(int, Club)  // of a match: the opponent's icon
  FIELD(int, MatchStatus)
  FIELD(std::string, TeamName)
  FIELD(std::string, TeamUid)
  FIELD(int, MatchEventStatus)
};

// What an event of the map has brought.
struct NewHaomenStatusListVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, AddPosition)
  FIELD(int, AddType)  // an attribute
  FIELD(int, Type)     // 1, 2: "addCount" marks for a part of the lineup; 3: an amount, "num"
  FIELD(int, Num)
  FIELD(int, AddCount)
};

// A goal of the day.
struct NewHaomenGoalListVo : BaseObject {
  FIELD(int, Type)  // 1 to 6
  FIELD(int, Num)
  FIELD(int, AwardStatus)
};

// The day's map.
struct NewHaomenEnterCbVo : BaseObject {
  enum Phase { kNotStarted, kUnderWay, kOver };

  FIELD(int, DayStatus)
  FIELD(int, Opponent)  // the three actions: 0 can be used; 1 and 2 are spent
  FIELD(int, Laxative)
  FIELD(int, Mobilize)
  FIELD(int, MatchIcon)  // the present opponent
  FIELD(std::string, MatchName)
  FIELD(std::string, MatchUid)
  FIELD(int, MatchClub)  // the elite club that he stands for; 13 is the boss
  FIELD(std::string, AddId1)
  FIELD(std::string, AddId2)
  FIELD(int, WinNum)
  FIELD(int, FailNum)
  FIELD(int, AwardNum)
  FIELD(int, AwardStatus)  // 0: can be claimed
  FIELD(int, Prestige)
  Dictionary<NewHaomenMatchListVo> matchListDic;    // by club
  Dictionary<NewHaomenGoalListVo> goalListDic;      // by type
  Dictionary<NewHaomenStatusListVo> statusListDic;  // by place
  Dictionary<HonourInfoVo> honorListDic;            // the opponent's, by id
};

// The day's record.
struct NewHaomenZhanjiCbVo : BaseObject {
  FIELD(int, WinNum)
  FIELD(int, FailNum)
  FIELD(int, AwardNum)
  FIELD(int, NewStreakNum)
  Dictionary<NewHaomenMatchListVo> matchListDic;  // by place
  Dictionary<NewHaomenGoalListVo> goalListDic;    // by type
};

// What the day's answer and that of a match have in common.
inline constexpr FieldOf<NewHaomenEnterCbVo> kHaomenDayCounts[] = {
    FIELDS(NewHaomenEnterCbVo, WinNum, FailNum, AwardNum, AwardStatus)};
inline constexpr FieldOf<NewHaomenMatchListVo> kHaomenMapClub[] = {
    FIELDS(NewHaomenMatchListVo, Club, MatchStatus, MatchEventStatus)};
inline constexpr FieldOf<NewHaomenGoalListVo> kHaomenGoal[] = {FIELDS(NewHaomenGoalListVo, Type, Num, AwardStatus)};
