/*
 * Makes a toast, sizes its background to the text and puts it in the middle of the running scene.
 * show() sets the text first, which may also start the timer for hiding, and then put() decides
 * whether the toast appears at all. On entering it swells briefly; when the time is up it shrinks
 * and removes itself.
 */
#include "Scenes/Common/Pops/CommonTip.h"

#include "Data/Names/Codes.h"
#include "Net/BaseModel.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "engine/scene/actions.h"
#include "engine/scene/stage.h"
#include "engine/scene/taps.h"

bool CommonTip::showFailure(const BaseModel& model) {
  if (model.getCode() == code::kSuccess) return false;
  show(model.getMsg());
  return true;
}

bool CommonTip::init() {
  background_ = add(make<NineSlice>("tipbkg.png"));
  background_->setAnchor(0.5f, 0.5f);
  title_ = add(make<Label>("", 24.0f, colors::yellow));
  message_ = add(make<Label>("", 24.0f, Size{340, 0}, Align::Center));
  message_->setColor(colors::yellow);
  for (Label* label : {title_, message_}) label->setAnchor(0.5f, 0.5f);
  return true;
}

Ref<CommonTip> CommonTip::show(const std::string& message, bool autoHide) {
  auto tip = make<CommonTip>();
  tip->setMessage(message, autoHide);
  tip->put();
  return tip;
}

Ref<CommonTip> CommonTip::show(const std::string& title, const std::string& message, bool autoHide) {
  auto tip = make<CommonTip>();
  tip->setMessage(title, message, autoHide);
  tip->put();
  return tip;
}

// Shows nothing for requests in the background. Also shows nothing over the pop that ends the game: a toast would cover
// the reason that the pop gives.
void CommonTip::put() {
  // A background request that was caused by a tap still gets its toast.
  if ((SilentRequests::now && !taps::CausedByTap::now) || CommonPop::isLastShown()) return;
  Scene* scene = stage::running();
  // Without a running scene nothing is added, but show() still returns the toast.
  if (scene) scene->add(Ref<CommonTip>(this), stage::window().middle(), 1000);
}

void CommonTip::setMessage(const std::string& message, bool hides) {
  message_->setText(message);
  // Measured after the text is set, since the size follows from it. A message of 340 by 60 gets a
  // background of 390 by 84.
  background_->setSize(message_->width() + 50, message_->height() + 24);
  if (hides) autoHide(1.5f);
}

void CommonTip::setMessage(const std::string& title, const std::string& message, bool hides) {
  title_->setText(title);
  title_->setY(14);
  message_->setText(message);
  message_->setY(-14);
  // Both heights count, as the title stands above the message. Two texts 30 high give 94.
  background_->setSize(message_->width() + 50, message_->height() + title_->height() + 34);
  if (hides) autoHide(1.5f);
}

void CommonTip::setColor(Color color) { message_->setColor(color); }

void CommonTip::onEnter() {
  Node::onEnter();
  run(act::sequence({act::scaleTo(0.15f, 1.1f), act::scaleTo(0.05f, 1)}));
}

void CommonTip::autoHide(float delay) {
  // Starting from 0 lets the toast grow out of nothing in onEnter(). One that does not hide by
  // itself keeps its scale and only bulges to 1.1 and back.
  setScale(0);
  run(act::sequence({act::delay(delay), act::call(this, &CommonTip::animationHide)}));
}

// hide() comes last in the sequence, so the toast is removed only after it has shrunk.
void CommonTip::animationHide() { run(act::sequence({act::scaleTo(0.15f, 0), act::call(this, &CommonTip::hide)})); }
