#pragma once
#include <array>

#include "Model/Leagues/Competition/CompetitionRecords.h"
#include "Scenes/Common/Competition/FixtureList.h"
#include "Scenes/Common/Competition/GroupPage.h"
#include "Scenes/Common/Pages/MixedRowList.h"

// The look of Standings: the table of one group, with a title and a picker for the group. Competitions with other
// records convert them to LeagueRankVo.
//   table_ = add(make<Standings>(StandingsKind{.cut = 8}));
//   table_->onGroup = {this, &Screen::groupChangeCb};
//   table_->setGroups(groups, group);
//   table_->show(model.rankDic);
// For countries or teams, some things are left out:
//   StandingsKind{.marksChampions = false, .columns = {330, 381, 0, 432, 483, 535, 586}}
struct StandingsKind {
  GroupPage::Frame frame{};
  const char* heading = "ls_rank_panel.png";
  // Distances from the top of the middle area. The list gets taller in taller windows.
  float headingDepth = 135, listDepth = 170, listHeight = 585, listLeft = 7.5f;
  int cut = 4;         // last rank of the upper part of the table, for example of the clubs that reach the next round
  int firstRanks = 1;  // number of ranks whose rows have the picture "firstRow"
  const char *firstRow = "ls_rank_panel3.png", *upperRow = "ls_rank_panel4.png", *lowerRow = "ls_rank_panel5.png";
  Color lowerColor = colors::black;
  float rankX = 38, iconX = 79;
  // The picture for clubs without an icon. If this is "", icon 12 always has the picture "12.png", and "icons" is not
  // used.
  const char* otherIcon = "icondefault.png";
  IconSource icons = &AuditUtil::getClubIcon;
  float nameX = 105;
  bool centredName = false;    // centres the name, and shows no honour titles
  bool marksChampions = true;  // champions have a coloured name and honour titles
  bool marksEmpty = false;     // marks rows without a club
  float emptyX = 160;          // x of that mark's centre
  // The x of the columns: points, won, drawn, lost, goals for, goals against, goal difference. 0: no such column.
  std::array<float, 7> columns{297, 346, 395, 444, 493, 542, 591};
};

// Shows the table of a group. The comment of StandingsKind has examples.
class Standings : public GroupPage {
 public:
  explicit Standings(const StandingsKind& kind = {});
  void show(const Dictionary<LeagueRankVo>& rows);

 private:
  void showRow(Widget& row, size_t index);
  void addName(Widget& row, const LeagueRankVo& club, Color color) const;

  StandingsKind kind_;
  std::vector<Ref<LeagueRankVo>> rows_;
  MixedRowList* list_;
};
