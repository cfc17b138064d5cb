/*
 * Tells at which team level a feature opens and whether the club has reached it, from fixed levels
 * here or from the table of opening levels.
 */
#include "Data/Names/Features.h"

#include "Data/Club/CommonOpenLevel.h"
#include "Data/CoreHooks.h"

int openingLevel(Feature feature) {
  using enum Feature;
  switch (feature) {
    case Fuzion:
      return 40;
    case Nation:
    case Champion:
      return 50;
    case Contention:
      return 55;
    case GloryRoad:
    case GreenTrain:
    case BestWorldCup:
      return 70;
    case Palace:
      return 75;
    case SuperDevelop:
      return 100;
    case StadiumCheer:
      return 120;
    default:
      return CommonOpenLevel::getInstance()->getOpenLevelByType(static_cast<int>(feature));
  }
}

// Reaching the level is enough: Fuzion is open at 40, not at 39.
bool isOpen(Feature feature) { return coreHooks.club().level >= openingLevel(feature); }
