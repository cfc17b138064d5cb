#pragma once
#include <array>

#include "Model/Countries/CupFinals/CseuMatchVo.h"
#include "Model/Leagues/Competition/CompetitionRecords.h"
#include "Scenes/Common/Competition/FixtureList.h"
#include "Scenes/Common/Pages/NewsClock.h"

class CompetitionHome;
class FinalMatch;
class Layer;
struct FourToOneKind;

// The stage that a cup has reached, and the groups that its pages show first.
struct FinalsStage {
  int matchLevel = 1, groupGroup = 1, elGroup = 1;
};

// The differences between the finals of the euro cup and those of the stars league. Levels 1 to 3 are the rounds of the
// group stage.
struct FinalsKind {
  const char *ground, *stageGround;     // backgrounds of the match days, and of the pages for groups and knock-out
  std::array<const char*, 4> captions;  // text keys of the levels from 4 on
  int semiFinal;                        // level of the semi-finals; the final is the next level
  int sections;                         // number of sections in the knock-out
  const char* section;                  // text key of a section's name
  const FourToOneKind *knockOut, *semiFinals;
  bool hidesGoalless;  // whether a match day shows a played 0:0 like a match to come
  bool asksAgain;      // whether data is loaded again when the player comes back to a screen
  bool clockPlate;     // whether the knock-out's clock has a plate behind it
  // The time at which new results of a level arrive, and the last level whose results belong to the groups.
  NewsHours (*news)(int level);
  int lastGroupNews;

  void (*view)(int matchId);  // opens a match that was played
  Ref<Layer> (*stages)(const FinalsStage& stage);
  Ref<Layer> (*awards)();
  Ref<CompetitionHome> (*groupPage)(const FinalsStage& stage), (*knockOutPage)(const FinalsStage& stage);
  Ref<FinalMatch> (*finalPage)();
};
extern const FinalsKind kEuroFinals, kStarsFinals;

inline constexpr int kGroupRounds = 3;
inline int groupRound(int level) { return level >= 1 && level <= kGroupRounds ? level : kGroupRounds; }

// Returns a text such as "Group B, round 2" or "Semi-final"; "" if the cup does not have the level.
std::string levelCaption(const FinalsKind& kind, int group, int level);

Fixture fixtureOf(const CseuMatchVo& match);
std::vector<Fixture> fixturesOf(const Dictionary<CseuMatchVo>& matches);  // each fixture has its match as "record"
Dictionary<LeagueRankVo> standingsOf(const Dictionary<CseuMatchRankVo>& ranks);

// Rows of matches between clubs, shown with the pictures of their countries.
inline constexpr FixtureKind kCountryFixtures{.background = "ls_main_cell5.png",
                                              .ownBackground = "ls_main_cell6.png",
                                              .icons = &AuditUtil::getCountryImage,
                                              .marksChampions = false,
                                              .slots = true,
                                              .opens = FixtureKind::Replay};
