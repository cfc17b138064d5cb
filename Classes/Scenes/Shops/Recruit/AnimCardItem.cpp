/*
 * Puts a card into the "card" bone of an armature, so that it takes part in the effect, and brings
 * it back at the end. A completed movement leads to showEnd(), which starts a second movement or
 * finishes through skipAnim().
 */
#include "Scenes/Shops/Recruit/AnimCardItem.h"

#include "engine/base/notifications.h"

bool AnimCardItem::init() {
  Armature::addFile("openCard/openCard.ExportJson");
  armature_ = add(make<Armature>("openCard"));
  armature_->onMovement({this, &AnimCardItem::showEnd});
  if (Bone* bone = armature_->bone("card")) {
    const auto display = make<Node>();
    display->add(card_);
    bone->setDisplay(display);
    bone->show(0);
  }
  setPosition(rest_);
  setVisible(false);
  return true;
}

void AnimCardItem::playAnim() {
  if (!armature_) return;
  setVisible(true);
  const bool orange = mQuality > kPurple;
  // Only an orange card among others of lower quality takes two steps: "orange" at the start
  // position, then "ten" at rest.
  moving_ = mIsTen && orange && !mIsAllTen;
  if (moving_) setPosition(start_);
  if (mIsTen && !moving_) return armature_->play("ten");
  armature_->play(orange ? "orange" : mQuality == kPurple ? "purple" : "normal");
}

void AnimCardItem::showEnd(const MovementEvent& event) {
  if (event.kind != MovementEvent::Complete) return;
  if (std::exchange(moving_, false)) {
    setPosition(rest_);
    return armature_->play("ten");
  }
  skipAnim();
  notifications::post("ShowNextCard");
}

void AnimCardItem::skipAnim() {
  if (!armature_) return;
  card_->remove();
  armature_->stop();
  // With the pointer cleared, later calls of playAnim() and skipAnim() return at once.
  std::exchange(armature_, nullptr)->remove();
  card_->setScale(mIsTen ? mScaleTen : mScaleOne);
  add(card_, Vec{});
  setPosition(rest_);
  setVisible(true);
}
