#pragma once
#include <string>
#include <vector>

#include "Base/Texts.h"
#include "Data/Records/TeamInfoVo.h"
#include "engine/scene/geometry.h"

// The buildings of the grounds that have levels. The request that cancels an upgrade sends these numbers.
enum class Building { Stadium = 1, CoachHall, Infirmary, Advertising, FanShop, Office };

constexpr int kGroundsTeamLevel = 28;  // the team level that opens the grounds

// One level of a building; all values are 0 if the building's table has no such row.
struct BuildingLevel {
  int icon = 0, coins = 0, fans = 0;
  int minutes = 0, diamondsPerMinute = 0;
  std::string desc;

  long long seconds() const { return minutes * 60LL; }
};

// Positions of the buttons in a building's panel, from left to right.
struct PanelPlaces {
  float y, build;
  float built[2], top[2];
  float upgrading[3];   // view, enter, cancel
  float firstBuild[2];  // view, cancel: also for the stadium, which cannot be entered
};

// Everything that differs between the buildings.
struct BuildingKind {
  Building type;
  const char* name;
  int TeamInfoVo::*teamLevel;
  int (*topLevel)();
  BuildingLevel (*level)(int level);
  std::vector<std::string> (*allLevels)() = nullptr;  // descriptions of all levels
  Building gate = Building::Stadium;                  // the building can be built once this one has "gateLevel"
  int gateLevel = 0;
  int upgradingStatus = 1;  // the server's code for a building that is being upgraded

  bool asksOnSmallBoard = false;  // asks on the small board before an expensive finish
  const char* door = "";
  int timeLimit = 0;  // "kind" for StadiumModel::getBuildingTimeLimited() before the door opens; 0: always open

  struct Look {
    Vec place, panel;  // positions on the picture of the grounds
    int z = 0;
    const char *plot, *builtPlot = plot, *empty, *levelPicture;
    const char *offer, *locked, *title, *builtBoard = "sd_board1.png";
    float rotation = 0, scaffoldScale = 0.8f;
    Vec emptyBoardAt, upgradingBoardAt, builtBoardAt;
    Vec bar;  // position of the time bar on the scaffold; y 0: on the scaffold's upper edge
    const PanelPlaces* buttons;
  } look;

  struct PopLook {
    TextTable table;                       // table of the building's own texts
    TextTable costTable = texts::stadium;  // table of the texts for prices
    const char *title = "", *desc = "", *note = "";
    float plotScale = 0.8f, levelScale = 1, rotation = 0;
    Vec picture{152, 310};
    float descY = 180;
    bool scrolls = false, needsFans = false;
  } pop;
};

const BuildingKind& kindOf(Building building);
