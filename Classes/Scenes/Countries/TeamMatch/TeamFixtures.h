#pragma once
#include "Model/Countries/CupFinals/TeamMatchVo.h"
#include "Scenes/Common/Competition/FixtureList.h"
#include "Scenes/Common/Pages/NewsClock.h"

// The look of rows with matches between teams of the team league.
inline constexpr FixtureKind kTeamFixtures{.background = "ls_main_cell5.png",
                                           .ownBackground = "ls_main_cell6.png",
                                           .otherIcon = "zx_un.png",
                                           .icons = &AuditUtil::getTeamImage,
                                           .marksChampions = false,
                                           .hidesGoalless = true,
                                           .slots = true,
                                           .opens = FixtureKind::Replay};

Fixture fixtureOf(const TeamMatchVo& match);
std::vector<Fixture> fixturesOf(const Dictionary<TeamMatchVo>& matches, int day);

// Has to be called in the list's onRow. Marks matches of the player's team, and sets the look of the button.
void dressTeamRow(Widget& row, const Fixture& fixture);
void showViewButton(Button& button, const TeamMatchVo& match);
void openTeamMatch(int matchId);

inline constexpr NewsHours kTeamMatchNews{22 * 60, 22 * 60 + 20, 5};
