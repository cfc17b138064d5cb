/*
 * Shows a card as two images, of which one is squeezed to zero width. state_ is Turning from the
 * start of a turn until its last action calls toFrontCb() or toBackCb().
 */
#include "Scenes/Draws/Shared/DealtCard.h"

#include "engine/scene/actions.h"

DealtCard::DealtCard(int place, const char* back, const char* front) : place_(place) {
  setName(formatted("card %d", place));
  back_ = add(make<ImageView>(back));
  front_ = add(make<ImageView>(front));
  front_->setScale(0, 1);
  back_->onTap(this, &DealtCard::touchCallBack);
  front_->onTap(this, &DealtCard::touchCallBack);
}

void DealtCard::deal(int face, bool canTouch) {
  if (state_ == FaceDown) {
    face_ = face;
    showFace(face);
    turnToFront();
  }
  // Set even when the card keeps its old face, so a card left face up can be locked or freed.
  setCanTouch(canTouch);
}

void DealtCard::reset(bool animated) {
  if (!animated) {
    // Stopping the actions also drops the pending callback, which would otherwise change state_
    // later.
    back_->stopActions();
    front_->stopActions();
    back_->setScale(1);
    front_->setScale(0, 1);
    state_ = FaceDown;
  } else if (state_ == FaceUp) {
    turnToBack();
  }
  face_ = 0;
  showFace(0);
  setCanTouch(false);
}

void DealtCard::setCanTouch(bool can) {
  canTouch_ = can;
  showTouchable(can);
}

void DealtCard::touchCallBack() {
  if (!canTouch_ || state_ == Turning) return;
  state_ == FaceDown ? turnToFront() : turnToBack();
}

// One image narrows for 0.1 s while the other waits, then that one widens for 0.1 s.
void DealtCard::turn(Widget& from, Widget& to, void (DealtCard::*done)()) {
  constexpr float kHalf = 0.1f;
  from.stopActions();
  to.stopActions();
  from.run(act::scaleTo(kHalf, 0, 1));
  to.run(act::sequence({act::delay(kHalf), act::scaleTo(kHalf, 1), act::call(this, done)}));
  state_ = Turning;
}
