#pragma once
#include <optional>

#include "Model/Leagues/League/MatchCupModel.h"
#include "Scenes/Common/Competition/Fixture.h"

// The stage that the club has reached in each competition, as the cup hub shows it.
namespace seasonStages {

struct Reached {
  std::string text;
  int tag;  // stage on which the cup's home screen opens (CupWishes.h)
};

std::string league(const SeasonVo& season);
// Return nullopt for a round that the cup doesn't have.
std::optional<Reached> associationCup(int level, int group);
std::optional<Reached> championsCup(int level, int group);
std::optional<Reached> allianceCup(int level);

// Returns the stage of today's fixture. Previews and replays number the rounds differently from the hub.
Fixture::Stage stageOf(const SeasonVo& season, int competition);
std::vector<Fixture> today(const SeasonVo& season);

}  // namespace seasonStages
