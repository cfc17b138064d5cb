#pragma once
#include "engine/scene/actions.h"

// Animates the bar of the team's level from one percentage to another. The bar fills once for each level gained.
Ref<Action> levelBarRun(float from, int levelsGained, float to);

// To be called after the team has got a new level. Shows the red dots of new gift bags, duels, funds and positions on
// the bench.
void showLevelupTips(int oldLevel, int newLevel);

// Continues those lessons of the tutorial that wait for the end of a career match. "wayOut": where the hint points.
void checkStepGuideCareerMatch(Vec wayOut);
