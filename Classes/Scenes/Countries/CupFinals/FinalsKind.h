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

// How the finals of the euro cup and of the stars league differ. Levels 1 to 3 are the rounds of the group stage.
struct FinalsKind {
  const char *ground, *stageGround;     // behind the match days; behind the groups and the knock-out
  std::array<const char*, 4> captions;  // of the levels from 4 on
  int semiFinal;                        // its level; the final is the next one
  int sections;                         // of the knock-out
  const char* section;                  // the key of their names
  const FourToOneKind *knockOut, *semiFinals;
  bool hidesGoalless;  // a match day shows a played 0:0 like a match to come
  bool asksAgain;      // when the player comes back to a screen
  bool clockPlate;     // behind the clock of the knock-out
  // When the news of an evening come, and up to which level they are those of the groups.
  NewsHours (*news)(int level);
  int lastGroupNews;

  void (*view)(int matchId);  // a match that has been played
  Ref<Layer> (*stages)(const FinalsStage& stage);
  Ref<Layer> (*awards)();
  Ref<CompetitionHome> (*groupPage)(const FinalsStage& stage), (*knockOutPage)(const FinalsStage& stage);
  Ref<FinalMatch> (*finalPage)();
};
extern const FinalsKind kEuroFinals, kStarsFinals;

inline constexpr int kGroupRounds = 3;
inline int groupRound(int level) { return level >= 1 && level <= kGroupRounds ? level : kGroupRounds; }

// "Group B, round 2", "Semi-final"; nothing for a level that the cup does not have.
std::string levelCaption(const FinalsKind& kind, int group, int level);

Fixture fixtureOf(const CseuMatchVo& match);
std::vector<Fixture> fixturesOf(const Dictionary<CseuMatchVo>& matches);  // their records are the matches
Dictionary<LeagueRankVo> standingsOf(const Dictionary<CseuMatchRankVo>& ranks);

// Rows of matches between clubs that stand for countries.
inline constexpr FixtureKind kCountryFixtures{.background = "ls_main_cell5.png",
                                              .ownBackground = "ls_main_cell6.png",
                                              .icons = &AuditUtil::getCountryImage,
                                              .marksChampions = false,
                                              .slots = true,
                                              .opens = FixtureKind::Replay};
