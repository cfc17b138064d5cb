#pragma once
#include <string>

#include "Model/Countries/CupCheer/CsCheerModel.h"
#include "engine/scene/layer.h"

class CommonTimer;

// One match of a day, as the screens hand it on.
struct CheerMatch {
  int type = 0, matchDay = 0;
  int cheerCountryId = 0;  // the one of its countries for which the player cheers; 0: neither
  int matchStage = 0;
  long long begin = 0;  // on the game clock; 0: it isn't known
};

// How the cheering in the euro cup and in the stars league differs.
struct CheerKind {
  // What a level adds: a caption and a value.
  struct LevelLine {
    const char *caption, *value;
    int CsCheerLevelAwardVo::*number;
  };

  const CheerCommands& commands;
  std::string (*dayCaption)(int day);
  void (*showRules)();
  bool titleAroundVs;  // of a match; else one text has both names
  const char* ownTeam;
  bool ownTeamWhoops;                           // it has the line of whoops, though it cannot
  bool pollRestarts;                            // a countdown that has run out
  LevelLine levelLines[2], firstLevelLines[2];  // the upper and the lower one; of level 0
  Ref<Layer> (*match)(const CheerMatch& match);
  Ref<Layer> (*awards)(const CheerMatch& match);
};
extern const CheerKind kEuroCheers, kStarsCheers;

// What a phase of the cheering is called, with the time that is left of those that end soon.
void showPhase(CommonTimer& timer, int phase, long long seconds);
