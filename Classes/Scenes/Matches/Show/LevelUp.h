#pragma once
#include "engine/scene/actions.h"

// Lets the bar of the team's level run between two percentages, full once for each level on the way.
Ref<Action> levelBarRun(float from, int levelsGained, float to);

// The team has risen: new gift bags, duels, funds and bench places show their red dots.
void showLevelupTips(int oldLevel, int newLevel);

// Some lessons of the tutorial go on when a career match is over: the hint points at the way out.
void checkStepGuideCareerMatch(Vec wayOut);
