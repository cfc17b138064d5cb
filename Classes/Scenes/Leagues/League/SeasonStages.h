#pragma once
#include <optional>

#include "Model/Leagues/League/MatchCupModel.h"
#include "Scenes/Common/Competition/Fixture.h"

// How far the club has come in each competition, as the cup hub tells it.
namespace seasonStages {

struct Reached {
  std::string text;
  int tag;  // of the stage that the cup's home opens on (CupWishes.h)
};

std::string league(const SeasonVo& season);
// None for a round that the cup does not have.
std::optional<Reached> associationCup(int level, int group);
std::optional<Reached> championsCup(int level, int group);
std::optional<Reached> allianceCup(int level);

// Of today's fixture. Previews and replays count the rounds otherwise than the hub.
Fixture::Stage stageOf(const SeasonVo& season, int competition);
std::vector<Fixture> today(const SeasonVo& season);

}  // namespace seasonStages
