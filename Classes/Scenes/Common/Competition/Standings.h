#pragma once
#include <array>

#include "Model/Leagues/Competition/CompetitionRecords.h"
#include "Scenes/Common/Competition/FixtureList.h"
#include "Scenes/Common/Competition/GroupPage.h"
#include "Scenes/Common/Pages/MixedRowList.h"

// The table of one group under its heading, with title and picker. A competition with records of its own maps them to
// LeagueRankVo.
//   table_ = add(make<Standings>(StandingsKind{.cut = 8}));
//   table_->onGroup = {this, &Screen::groupChangeCb};
//   table_->setGroups(groups, group);
//   table_->show(model.rankDic);
// A competition of countries or teams leaves out what clubs have:
//   StandingsKind{.marksChampions = false, .columns = {330, 381, 0, 432, 483, 535, 586}}
struct StandingsKind {
  GroupPage::Frame frame{};
  const char* heading = "ls_rank_panel.png";
  // Depths count from the top of the middle area. The list grows in taller windows.
  float headingDepth = 135, listDepth = 170, listHeight = 585, listLeft = 7.5f;
  int cut = 4;         // the ranks up to this one go on
  int firstRanks = 1;  // so many stand on the first row's picture
  const char *firstRow = "ls_rank_panel3.png", *upperRow = "ls_rank_panel4.png", *lowerRow = "ls_rank_panel5.png";
  Color lowerColor = colors::black;
  float rankX = 38, iconX = 79;
  const char* otherIcon = "icondefault.png";  // for a club without one; "": each icon is the picture of its number
  IconSource icons = &AuditUtil::getClubIcon;
  float nameX = 105;
  bool centredName = false;    // and without its honours
  bool marksChampions = true;  // by the colour of their names, and with their honours
  bool marksEmpty = false;     // a row without a club
  float emptyX = 160;          // the middle of that mark
  // Points, won, drawn, lost, goals for, goals against, balance; a column at 0 is left out.
  std::array<float, 7> columns{297, 346, 395, 444, 493, 542, 591};
};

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
