#pragma once
#include <vector>

#include "Data/Records/PlayerInstanceVo.h"
#include "engine/base/json.h"

// What a club reached in one competition of a season.
struct HonourMatchVo : BaseObject {
  enum Competition { League = 1, GroupCup = 2, ChampionsCup = 3, AllianceCup = 5 };
  enum Meaning { Stage = 0, Place = 1 };

  FIELD(int, Win)
  FIELD(int, Draw)
  FIELD(int, Fail)
  FIELD(int, Type)       // Competition
  FIELD(int, LogStatus)  // the Meaning of a cup's level
  FIELD(int, MatchGroup)
  FIELD(int, MatchLevel)  // 0: not entered
  FIELD(int, MatchRank)
  FIELD(int, MatchWeek)
};

struct HonourSeasonInfoVo : BaseObject {
  enum PlayerType { Scorer = 1, AssistMaker = 2 };

  FIELD(int, MatchStatus)  // 0: no match was played
  Dictionary<HonourMatchVo> matchDic;
  Dictionary<PlayerInstanceVo> seasonPlayerDic;  // their "number" counts goals or assists

  void take(const Json::Value& data);
  const PlayerInstanceVo* best(PlayerType type) const;
};
