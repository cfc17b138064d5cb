#pragma once
#include <string>
#include <vector>

#include "Base/Texts.h"
#include "Data/Records/TeamInfoVo.h"
#include "engine/scene/geometry.h"

// The buildings of the grounds that have levels, by the numbers with which their upgrades are cancelled.
enum class Building { Stadium = 1, CoachHall, Infirmary, Advertising, FanShop, Office };

constexpr int kGroundsTeamLevel = 28;  // opens the grounds

// A level of any building; all 0 where its table has no row.
struct BuildingLevel {
  int icon = 0, coins = 0, fans = 0;
  int minutes = 0, diamondsPerMinute = 0;
  std::string desc;

  long long seconds() const { return minutes * 60LL; }
};

// Places in a building's panel; of the buttons that it shows, from left to right.
struct PanelPlaces {
  float y, build;
  float built[2], top[2];
  float upgrading[3];   // view, enter, cancel
  float firstBuild[2];  // view, cancel: also for the stadium, which cannot be entered
};

// All in which one building differs from the others.
struct BuildingKind {
  Building type;
  const char* name;
  int TeamInfoVo::*teamLevel;
  int (*topLevel)();
  BuildingLevel (*level)(int level);
  std::vector<std::string> (*allLevels)() = nullptr;  // their descriptions
  Building gate = Building::Stadium;                  // it can be built once that one has reached "gateLevel"
  int gateLevel = 0;
  int upgradingStatus = 1;  // the server's code

  bool asksOnSmallBoard = false;  // before a costly finish
  const char* door = "";
  int timeLimit = 0;  // what to ask the server before the door opens; 0: nothing

  struct Look {
    Vec place, panel;  // on the picture of the grounds
    int z = 0;
    const char *plot, *builtPlot = plot, *empty, *levelPicture;
    const char *offer, *locked, *title, *builtBoard = "sd_board1.png";
    float rotation = 0, scaffoldScale = 0.8f;
    Vec emptyBoardAt, upgradingBoardAt, builtBoardAt;
    Vec bar;  // on the scaffold; without a height: on its upper edge
    const PanelPlaces* buttons;
  } look;

  struct PopLook {
    TextTable table;                       // of its own texts
    TextTable costTable = texts::stadium;  // of the prices
    const char *title = "", *desc = "", *note = "";
    float plotScale = 0.8f, levelScale = 1, rotation = 0;
    Vec picture{152, 310};
    float descY = 180;
    bool scrolls = false, needsFans = false;
  } pop;
};

const BuildingKind& kindOf(Building building);
