#pragma once
#include "Data/Record.h"
#include "Data/Records/TeamRecords.h"

// A club on the day's map, or a match in the day's record.
struct NewHaomenMatchListVo : BaseObject {
  enum Status { kWaiting, kWon, kLost, kCurrent };
  enum Event { kNotDrawn, kEffectsOff, kSettled, kOpen, kNoEvent };
  static constexpr int kBoss = 13;  // the last club, after the twelve on the map

  FIELD(int, Club)  // number of the club; in the record, the opponent's icon
  FIELD(int, MatchStatus)
  FIELD(std::string, TeamName)
  FIELD(std::string, TeamUid)
  FIELD(int, MatchEventStatus)
};

// The effect of an event on the map.
struct NewHaomenStatusListVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, AddPosition)
  FIELD(int, AddType)  // number of the attribute that changes
  FIELD(int, Type)     // 1, 2: changes an attribute, shown by AddCount marks; 3: an amount, Num
  FIELD(int, Num)
  FIELD(int, AddCount)
};

// A goal of the day. Its result changes the day's awards.
struct NewHaomenGoalListVo : BaseObject {
  FIELD(int, Type)  // number of the goal, from 1
  FIELD(int, Num)
  FIELD(int, AwardStatus)
};

// The state of the day: its map, and the present opponent.
struct NewHaomenEnterCbVo : BaseObject {
  enum Phase { kNotStarted, kUnderWay, kOver };

  FIELD(int, DayStatus)
  // The next three fields: state of a trick; 0: usable, 1: another one was used, 2: used.
  FIELD(int, Opponent)
  FIELD(int, Laxative)
  FIELD(int, Mobilize)
  FIELD(int, MatchIcon)  // icon of the present opponent
  FIELD(std::string, MatchName)
  FIELD(std::string, MatchUid)
  FIELD(int, MatchClub)  // the elite club as which the opponent plays; 13: the boss
  FIELD(std::string, AddId1)
  FIELD(std::string, AddId2)
  FIELD(int, WinNum)
  FIELD(int, FailNum)
  FIELD(int, AwardNum)
  FIELD(int, AwardStatus)  // 0: can be claimed
  FIELD(int, Prestige)
  Dictionary<NewHaomenMatchListVo> matchListDic;    // by Club
  Dictionary<NewHaomenGoalListVo> goalListDic;      // by type
  Dictionary<NewHaomenStatusListVo> statusListDic;  // by index
  Dictionary<HonourInfoVo> honorListDic;            // honours of the present opponent, by id
};

// The record of the day.
struct NewHaomenZhanjiCbVo : BaseObject {
  FIELD(int, WinNum)
  FIELD(int, FailNum)
  FIELD(int, AwardNum)
  FIELD(int, NewStreakNum)
  Dictionary<NewHaomenMatchListVo> matchListDic;  // by index
  Dictionary<NewHaomenGoalListVo> goalListDic;    // by type
};

// ---- fields that the state of the day and the response to a match have in common
inline constexpr FieldOf<NewHaomenEnterCbVo> kHaomenDayCounts[] = {
    FIELDS(NewHaomenEnterCbVo, WinNum, FailNum, AwardNum, AwardStatus)};
inline constexpr FieldOf<NewHaomenMatchListVo> kHaomenMapClub[] = {
    FIELDS(NewHaomenMatchListVo, Club, MatchStatus, MatchEventStatus)};
inline constexpr FieldOf<NewHaomenGoalListVo> kHaomenGoal[] = {FIELDS(NewHaomenGoalListVo, Type, Num, AwardStatus)};
