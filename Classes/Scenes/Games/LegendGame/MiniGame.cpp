/*
 * Runs the clock of a game and makes sure that it ends once, whether through the time, a subclass
 * or settle().
 */
#include "Scenes/Games/LegendGame/MiniGame.h"

#include <utility>

void MiniGame::tick() {
  // 0 is still reported: a game of 40 seconds calls onTime with 40 down to 0, in 41 ticks, and the
  // 42nd tick ends it.
  if (timeLeft_ >= 0) {
    onTime();
    --timeLeft_;
    return;
  }
  unschedule(&MiniGame::tick);
  isTimeUp_ = true;
  timeUp();
}

void MiniGame::addScore(int points) {
  score_ += points;
  onScore();
}

void MiniGame::gameOver() {
  if (std::exchange(isOver_, true)) return;
  unscheduleAll();
  onOver();
}

void MiniGame::settle() {
  if (isTimeUp_) gameOver();
}
