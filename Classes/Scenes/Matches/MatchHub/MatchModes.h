#pragma once
#include <optional>
#include <string>

#include "Data/Names/Features.h"
#include "Model/Matches/MatchHub/MatchCoverModel.h"

// The competitions of the hub, and the rules for how their buttons look.
namespace matchModes {

// The tags of the competitions' buttons.
enum Mode {
  WorldRank = 0,
  Legend = 2,
  Haomen = 3,
  Business = 5,
  EuroCup = 6,
  Peak = 8,
  GloryRoad = 9,
  Tactical = 10,
  Ladder = 12,
  CrossServer = 15,
  Nation,
  Champion,
  BestWorldCup,
  Integral,
  GreenTrain,
  Summit,
  FightSpirit,
  Qualifying,
};

struct Entry {
  enum Place { Left, Right, Whole };
  Mode mode;
  int row;
  Place place;
  const char* picture;  // first part of the pictures' names, before "_1t.png"
  const char* door;     // null: the hub opens the competition without a door
  OpeningLevel level = 0;
};

inline constexpr int kRows = 7;
inline constexpr Entry kEntries[] = {
    {Qualifying, 0, Entry::Whole, "qualifying1", nullptr, Feature::Qualifying},
    {WorldRank, 1, Entry::Left, "wr001", "MatchesWorldRankLayer", Feature::WorldRank},
    {Legend, 1, Entry::Right, "lw001", "MatchesLegendLayer", Feature::Legend},
    {Business, 2, Entry::Left, "bp001", "BusinessLayer", Feature::Business},
    {Peak, 2, Entry::Right, "smack001", "PeakLayer", Feature::Peak},
    {EuroCup, 3, Entry::Left, "ue001", "EuroCupLayer", Feature::EuroCup},
    {Haomen, 3, Entry::Right, "gf001", nullptr, Feature::Haomen},
    {Tactical, 4, Entry::Left, "ta001", nullptr, 75},
    {GloryRoad, 4, Entry::Right, "gr001", "GloryNewLayer", Feature::GloryRoad},
    {GreenTrain, 4, Entry::Right, "GreenTrain001", "GreenTrainingLayer", Feature::GreenTrain},
    {CrossServer, 5, Entry::Left, "cs001", "CrossServerLayer"},
    {Nation, 5, Entry::Right, "nation001", nullptr, Feature::Nation},
    {Ladder, 5, Entry::Right, "ladder", nullptr, 60},
    {Champion, 5, Entry::Right, "cti001", "ChampionComeLayer", Feature::Champion},
    {BestWorldCup, 5, Entry::Right, "bwc1", "BestWorldCupLayer", Feature::BestWorldCup},
    {Integral, 5, Entry::Right, "integral", nullptr},
    {Summit, 6, Entry::Left, "summit", "SummitMatchLayer"},
    {FightSpirit, 6, Entry::Right, "cqdh001", "FightSpiritPveLayer", Feature::FightSpirit}};

const Entry* entryOf(int tag);  // null: no button has this tag

struct Situation {
  const MatchCoverVo& status;
  bool isLoaded;  // whether the status has been loaded; until then it is all zeros
  int level;
  bool review;
};

struct Look {
  bool shown = true, open = true;
  enum Sign { None, Level, Tomorrow, NotOpen } sign = None;
  bool busy = false;                  // a grey cover is drawn over the button
  std::optional<std::string> time{};  // shown in the strip at the top of the button
};

Look lookOf(const Entry& entry, const Situation& now);
bool hasNews(Mode mode, const MatchCoverVo& status);  // whether the button has a red dot

}  // namespace matchModes
