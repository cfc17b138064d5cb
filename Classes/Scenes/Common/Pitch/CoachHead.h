#pragma once
#include "Control/TapItem.h"
#include "engine/draw/label.h"

// The badge of the head coach, of the club or of its euro cup team. It is updated each time it enters.
//   auto* coach = add(make<CoachHead>(), Vec{580, 300}, 3);
//   coach->onTap(coach, &CoachHead::showCoaches);
class CoachHead : public TapItem {
 public:
  static constexpr int kOpenLevel = 28;
  explicit CoachHead(bool euroCup = false);
  void onEnter() override;
  void updateData();
  void setIconWithCoachId(int coachId);  // shows the head coach of another lineup
  void showCoaches();  // opens the pop with all coaches, or shows the level from which it is available
  int getCoachId() const { return coachId_; }

 private:
  void show(int coachId, const std::string& picture, const std::string& name);
  bool euroCup_, opened_ = false;
  int coachId_ = 0;
  Sprite *mask_, *icon_;
  Label* name_;
};

// The badge of another club's head coach. It takes no touches.
//   add(make<CoachHeadTwo>(), 580, 300)->updateData(coachId);
class CoachHeadTwo : public Sprite {
 public:
  CoachHeadTwo();
  void updateData(int coachId);  // 0: no head coach

 private:
  Sprite* icon_;
  Label* name_;
};
