#pragma once
#include "Data/Record.h"
#include "engine/draw/armature.h"

// Reveals one card with the effect of its quality, and posts "ShowNextCard" when the animation has ended. The card is
// hidden until playAnim() is called.
class AnimCardItem : public Node {
 public:
  static constexpr int kPurple = 4;  // quality of a purple card; higher ones are orange

  // An orange card among several plays its effect at "start" before it moves to "rest", unless all are orange.
  AnimCardItem(const Ref<Node>& card, Vec rest, Vec start) : card_(card), rest_(rest), start_(start) {}
  bool init() override;

  FIELD(int, Quality)
  FIELD(bool, IsTen)     // the card is one of several
  FIELD(bool, IsAllTen)  // all cards are orange
  FIELD(float, ScaleOne, 1.2f)
  FIELD(float, ScaleTen, 0.645f)

  void playAnim();  // does nothing once the animation has ended
  void skipAnim();  // shows the card at "rest" at once, without the notification

 private:
  void showEnd(const MovementEvent& event);

  Ref<Node> card_;
  Vec rest_, start_;
  Armature* armature_ = nullptr;
  bool moving_ = false;
};
