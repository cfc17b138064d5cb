#pragma once
#include <string>

#include "Model/Countries/CupCheer/CsCheerModel.h"
#include "engine/scene/layer.h"

class CommonTimer;

// Identifies a match of a match day, and is passed from one screen to the next.
struct CheerMatch {
  int type = 0, matchDay = 0;
  int cheerCountryId = 0;  // the country of this match for which the player cheers; 0: none
  int matchStage = 0;
  long long begin = 0;  // start of the match, on the game clock; 0: unknown
};

// The differences between the cheering in the euro cup and in the stars league.
struct CheerKind {
  // A line about the bonus of a level: caption and value.
  struct LevelLine {
    const char *caption, *value;
    int CsCheerLevelAwardVo::*number;
  };

  const CheerCommands& commands;
  std::string (*dayCaption)(int day);
  void (*showRules)();
  bool titleAroundVs;  // the title has a name on each side of "vs"; otherwise one text has both names
  const char* ownTeam;
  bool ownTeamWhoops;                           // whether the line about whoops is shown if the player's own team plays
  bool pollRestarts;                            // whether a periodic request restarts a countdown that has run out
  LevelLine levelLines[2], firstLevelLines[2];  // upper and lower line of a level; of level 0
  Ref<Layer> (*match)(const CheerMatch& match);
  Ref<Layer> (*awards)(const CheerMatch& match);
};
extern const CheerKind kEuroCheers, kStarsCheers;

// Shows the name of a phase of the cheering, and the time left if the phase ends soon.
void showPhase(CommonTimer& timer, int phase, long long seconds);
