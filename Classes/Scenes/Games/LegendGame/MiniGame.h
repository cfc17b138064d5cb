#pragma once
#include "Base/Unfinished.h"
#include "Control/TouchLevel.h"
#include "engine/scene/layer.h"

// A small game against the clock, as large as the window. Its screen hears of each score and second, and of the end.
class MiniGame : public Layer, public Unfinished {
 public:
  int score() const { return score_; }
  int timeLeft() const { return timeLeft_; }
  bool isOver() const { return isOver_; }
  void settle();  // when it is left: one whose time is up tells its end now

  Call<> onScore, onTime, onOver;

 protected:
  explicit MiniGame(int seconds) : timeLeft_(seconds) {}
  static constexpr int kTouches = touchlevel::kDrags;
  void startClock() { schedule(&MiniGame::tick, 1.0f); }
  virtual void timeUp() { gameOver(); }  // may let the last move come to its end first
  void gameOver();                       // once
  void addScore(int points);

 private:
  void tick();

  int score_ = 0, timeLeft_;
  bool isTimeUp_ = false, isOver_ = false;
};
