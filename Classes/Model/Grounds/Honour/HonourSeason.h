#pragma once
#include <vector>

#include "Data/Records/PlayerInstanceVo.h"
#include "engine/base/json.h"

// A club's result in one competition of a season.
struct HonourMatchVo : BaseObject {
  enum Competition { League = 1, GroupCup = 2, ChampionsCup = 3, AllianceCup = 5 };
  enum Meaning { Stage = 0, Place = 1 };

  FIELD(int, Win)
  FIELD(int, Draw)
  FIELD(int, Fail)
  FIELD(int, Type)       // a value of Competition
  FIELD(int, LogStatus)  // a value of Meaning: whether a cup's MatchLevel is the last stage or the final place
  FIELD(int, MatchGroup)
  FIELD(int, MatchLevel)  // 0: the club has not taken part
  FIELD(int, MatchRank)
  FIELD(int, MatchWeek)
};

struct HonourSeasonInfoVo : BaseObject {
  enum PlayerType { Scorer = 1, AssistMaker = 2 };

  FIELD(int, MatchStatus)  // 0: no match was played
  Dictionary<HonourMatchVo> matchDic;
  Dictionary<PlayerInstanceVo> seasonPlayerDic;  // the "Number" of each player counts his goals or assists

  void take(const Json::Value& data);
  const PlayerInstanceVo* best(PlayerType type) const;
};
