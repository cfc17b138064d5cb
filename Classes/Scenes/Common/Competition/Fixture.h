#pragma once
#include <string>
#include <vector>

#include "Model/Leagues/Competition/CompetitionRecords.h"

// A match in the lists of a competition. Each competition converts its own records to this.
struct Fixture {
  struct Side {
    std::string name{}, uid{};  // no name: the club is not known yet
    int icon = 0, score = 0;
    int sid = 0, channel = 0;  // the club's server, in competitions across servers
  };
  // The part of the season to which the match belongs. Previews show it, and replays pass it to the match scripts.
  struct Stage {
    enum Type { kLeague = 1, kAssociationCup = 2, kChampionsCup = 3, kAllianceCup = 5, kSummit = 6 };
    int type = 0, group = 0, level = 0, week = 0, fall = 0;
    bool operator==(const Stage&) const = default;
  };

  Side home{}, away{};
  int id = 0, matchId = 0;  // id: for the preview; matchId: for the replay
  bool played = false;
  bool own = false;  // the player's club takes part
  std::string time{}, date{};
  std::string caption{};     // shown above the time
  std::string title{};       // shown on a band above the row
  bool marksSides = false;   // marks the sides as home and away
  bool unwatchable = false;  // has no button, and shows the score after the first goal
  Stage stage{};
  Ref<Object> record{};  // the original record, for handlers of the button that need more
};

Fixture fixtureOf(const LeagueResultVo& result, const Fixture::Stage& stage);
Fixture fixtureOf(const MatchCupZuxieVo& match, const Fixture::Stage& stage = {});
std::vector<Fixture> fixturesOf(const Dictionary<MatchCupZuxieVo>& matches, const Fixture::Stage& stage);
// Returns the matches of one week, or nothing if the schedule does not have this week.
std::vector<Fixture> fixturesOf(const Dictionary<LeagueSchedulerVo>& weeks, int week, const Fixture::Stage& stage);
