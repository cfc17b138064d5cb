#pragma once
#include "engine/scene/geometry.h"

// The team has risen: new gift bags, duels, funds and bench places show their red dots.
void showLevelupTips(int oldLevel, int newLevel);

// Some lessons of the tutorial go on when a career match is over: the hint points at the way out.
void checkStepGuideCareerMatch(Vec wayOut);
