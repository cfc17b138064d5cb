#pragma once
#include <string>
#include <vector>

#include "Model/Leagues/Competition/CompetitionRecords.h"

// A match as the lists show it. Each competition keeps its own records and maps them to this.
struct Fixture {
  struct Side {
    std::string name{}, uid{};  // no name: not known yet
    int icon = 0, score = 0;
    int sid = 0, channel = 0;  // of its server, in competitions across servers
  };
  // Where in the season it is played: previews name it, and the scripts are told when they replay it.
  struct Stage {
    enum Type { kLeague = 1, kAssociationCup = 2, kChampionsCup = 3, kAllianceCup = 5, kSummit = 6 };
    int type = 0, group = 0, level = 0, week = 0, fall = 0;
    bool operator==(const Stage&) const = default;
  };

  Side home{}, away{};
  int id = 0, matchId = 0;  // for its preview; for its replay
  bool played = false;
  bool own = false;  // the club plays in it
  std::string time{}, date{};
  std::string caption{};     // above the time
  std::string title{};       // on a band above the row
  bool marksSides = false;   // as home and away
  bool unwatchable = false;  // it has no button, and shows its score as soon as there is a goal
  Stage stage{};
  Ref<Object> record{};  // for whoever needs more than this when its button is tapped
};

Fixture fixtureOf(const LeagueResultVo& result, const Fixture::Stage& stage);
Fixture fixtureOf(const MatchCupZuxieVo& match, const Fixture::Stage& stage = {});
std::vector<Fixture> fixturesOf(const Dictionary<MatchCupZuxieVo>& matches, const Fixture::Stage& stage);
// Of one week; none where the schedule lacks it.
std::vector<Fixture> fixturesOf(const Dictionary<LeagueSchedulerVo>& weeks, int week, const Fixture::Stage& stage);
