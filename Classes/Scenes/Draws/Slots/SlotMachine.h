#pragma once
#include "Data/Record.h"
#include "engine/scene/layer.h"

class Reel;
class Sprite;

// Three reels with a lever that is dragged down. The machine doesn't know the bets: its owner starts the reels, and
// decides where they stop.
//   machine_->onEvent = {this, &Panel::listenerCallback};
class SlotMachine : public Layer {
 public:
  enum Event {
    Start = 0,     // the lever has passed the middle
    Released = 1,  // the lever was released after that
    LeverUp = 2,
    AtRest = 3  // all reels have stopped
  };
  static constexpr int kSymbols = 10;

  bool init() override;
  void setStopTime(float left, float middle, float right);  // the top speeds of the reels, each multiplied by 2
  void start();
  void stop(int left, int middle, int right);  // the symbols at which the reels stop, 1 to 10
  bool isTurning() const;
  Call<Event> onEvent;

  FIELD(Vec, QiuBeginPosition)  // upper end of the ball's path; next: its lower end
  FIELD(Vec, QiuEndPosition)
  FIELD(Vec, GanBeginPosition)  // upper end of the lever's path; next: its lower end
  FIELD(Vec, GanEndPosition)

  bool touchBegan(const Touch& touch) override;
  void touchMoved(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;
  void touchCancelled(const Touch& touch) override { touchEnded(touch); }

 private:
  void reward();
  void moveLever(float y);
  void autoScrolling();

  Reel* reels_[3] = {};
  float runTimes_[3] = {3, 4, 5};
  Sprite *lever_ = nullptr, *ball_ = nullptr;
  bool grabbed_ = false, returns_ = false, enabled_ = true;
  bool armed_ = true;  // whether the current pull can still start the reels
};
