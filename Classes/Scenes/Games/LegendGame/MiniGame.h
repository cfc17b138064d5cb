#pragma once
#include "Base/Unfinished.h"
#include "Control/TouchLevel.h"
#include "engine/scene/layer.h"

// A small game against the clock, as large as the window. Callbacks report each change of the score, each second, and
// the end.
class MiniGame : public Layer, public Unfinished {
 public:
  int score() const { return score_; }
  int timeLeft() const { return timeLeft_; }
  bool isOver() const { return isOver_; }
  void settle();  // call it when the game is left: if the time is already up, onOver is called now

  Call<> onScore, onTime, onOver;

 protected:
  explicit MiniGame(int seconds) : timeLeft_(seconds) {}
  static constexpr int kTouches = touchlevel::kDrags;
  void startClock() { schedule(&MiniGame::tick, 1.0f); }
  virtual void timeUp() { gameOver(); }  // override it to let the last move end before gameOver()
  void gameOver();                       // calls onOver, only once
  void addScore(int points);

 private:
  void tick();

  int score_ = 0, timeLeft_;
  bool isTimeUp_ = false, isOver_ = false;
};
