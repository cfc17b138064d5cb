#pragma once

// The team has risen: new gift bags, duels, funds and bench places show their red dots.
void showLevelupTips(int oldLevel, int newLevel);
