#pragma once
#include "engine/draw/armature.h"
#include "engine/ui/scroll.h"

struct Seat {
  int line = 1, place = 2;  // line: counted from the player's own goal; place: 1 to 3 from the left
};

// The pitch of the trials, seen through a frame that follows the ball from seat to seat: along a road, or with a shot
// at the goal.
//   pitch_->jumpTo(seat);
//   pitch_->onArrived = {this, &FootballTrialsLayer::arrived};
//   pitch_->run(before, now);  // stop() ends the run at the new seat at once, and calls onArrived, too
class TrialsPitch : public Panel {
 public:
  bool init() override;
  ImageView* frame() const { return frame_; }  // its children are positioned from its middle
  float heroY() const { return 270 - frame_->height() / 2; }

  void jumpTo(Seat seat);
  void run(Seat from, Seat to);
  void shoot(Seat to);
  void stop();
  bool isRunning() const { return running_; }

  Call<> onArrived;

 private:
  void begin(Seat from, Seat to);
  void showHero(const char* name, bool mirrored = false);
  void showGoal(bool shown);
  ProgressBar* addRoad(Seat from, Seat to);
  void moveBall();
  void kick();
  void fly();
  void arrive();

  ScrollView* view_ = nullptr;
  ImageView *field_ = nullptr, *goal_ = nullptr, *frame_ = nullptr;
  ImageView *shooter_ = nullptr, *ball_ = nullptr, *flyingBall_ = nullptr;
  Armature *hero_ = nullptr, *light_ = nullptr;
  ProgressBar* road_ = nullptr;
  Seat from_, to_;
  bool running_ = false;
};
