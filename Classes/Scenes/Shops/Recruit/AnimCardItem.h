#pragma once
#include "Data/Record.h"
#include "engine/draw/armature.h"

// Turns up one card with the effect of its quality, and posts "ShowNextCard" when the card has come to rest. It is
// hidden until it plays.
class AnimCardItem : public Node {
 public:
  static constexpr int kPurple = 4;  // above it: orange

  // An orange card among several shows itself at "start" first.
  AnimCardItem(const Ref<Node>& card, Vec rest, Vec start) : card_(card), rest_(rest), start_(start) {}
  bool init() override;

  FIELD(int, Quality)
  FIELD(bool, IsTen)     // one of several
  FIELD(bool, IsAllTen)  // and all of them are orange
  FIELD(float, ScaleOne, 1.2f)
  FIELD(float, ScaleTen, 0.645f)

  void playAnim();  // nothing once it has come to rest
  void skipAnim();  // to its rest at once, without the notification

 private:
  void showEnd(const MovementEvent& event);

  Ref<Node> card_;
  Vec rest_, start_;
  Armature* armature_ = nullptr;
  bool moving_ = false;
};
