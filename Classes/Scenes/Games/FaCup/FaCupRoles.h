#pragma once
#include "engine/scene/node.h"

class Armature;

// The player's figure, which runs on the spot. Obstacles hit its box, which is low during a slide and high up during a
// jump.
class PlayerRole : public Node {
 public:
  enum Status { Idle = 1, Run = 2, Eat = 3, Slide = 4, Jump = 5 };
  enum Speed { Fast = 0, Slow = 1, Usual = 2 };
  bool init() override;
  void setStatus(int status);
  int status() const { return status_; }
  void setSpeedStatus(int speed);  // fast and slow last for a moment, and cancel each other out
  bool isJumping() const { return status_ == Jump; }

  bool isShooting = false;  // the player will shoot the next ball that he gets

 private:
  void resetPlayer() { setStatus(Run); }
  void resetSpeed() { setSpeedStatus(Usual); }
  void resetActionState() { isReady_ = true; }

  Armature* armature_ = nullptr;
  int status_ = 0, speed_ = Usual;
  bool isReady_ = true;  // whether the next jump or slide can begin
};

// The wolf behind the player, 0 to 5 steps away from the edge of the window.
class WolfRole : public Node {
 public:
  enum Speed { Forward = 0, Back = 1, Resting = 2 };
  bool init() override;
  void setSpeedStatus(int speed);
  int step() const { return step_; }

 private:
  void resetSpeed() { setSpeedStatus(Resting); }

  int speed_ = Resting, step_ = 0;
};

// What comes towards the player: something to jump over or to slide under, a bonus high up, or a ball that he must get.
class BarrierItem : public Node {
 public:
  enum Type { Low = 1, High = 2, Bonus = 3, Ball = 4 };
  BarrierItem(int type, PlayerRole& player, WolfRole& wolf) : type_(type), player_(player), wolf_(wolf) {}
  bool init() override;
  void onEnter() override;
  // The position at which an object of this type appears in a window of this height.
  static Vec startOf(int type, float height);

  // Notifications:
  static constexpr const char* kShot = "UpdateShootState";  // 1: a ball is near, 2: the player has got it
  static constexpr const char *kShoot = "ShootBall", *kLost = "StopCreate", *kOver = "LoseGame";

 private:
  void update();
  void meetPlayer();
  void meetWolf();
  void click();
  void moveCallback() { remove(); }
  void endGameCallback();

  int type_;
  PlayerRole& player_;
  WolfRole& wolf_;
  Armature* armature_ = nullptr;
  bool isMet_ = false, isNear_ = false;
};
