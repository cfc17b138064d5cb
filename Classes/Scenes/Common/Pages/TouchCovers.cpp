/*
 * Keeps touches from the nodes below, or only decorates them with sparks. TouchCover is a lasting
 * child that is switched on and off, while the two static covers are added to the running scene by
 * show() and removed by hide().
 */
#include "Scenes/Common/Pages/TouchCovers.h"

#include "Control/TouchLevel.h"
#include "engine/draw/armature.h"
#include "engine/scene/stage.h"
#include "engine/scene/taps.h"

namespace {

Weak<TouchDisabled> blocker;
Weak<TouchPostNotify> poster;

template <class T>
T* cover(Weak<T>& slot) {
  // While a cover exists, a second show() adds nothing, and a TouchPostNotify keeps its first
  // notification.
  if (slot || !stage::running()) return nullptr;
  T* made = stage::running()->add(make<T>());
  slot = made;
  return made;
}
template <class T>
void uncover(Weak<T>& slot) {
  if (T* present = slot.get()) present->remove();
  slot = {};
}

}  // namespace

void TouchCover::show(const Call<>& tapped) {
  tapped_ = tapped;
  if (!isOnStage()) return;
  takeTouches(touchlevel::kCovers);
  // A repeated show() replaces the callback but keeps the one pause.
  if (!pause_) pause_.emplace();
}
void TouchCover::hide() {
  tapped_ = {};
  pause_.reset();
  refuseTouches();
}
void TouchCover::onExit() {
  hide();
  Layer::onExit();
}
bool TouchCover::touchBegan(const Touch&) {
  if (tapped_) taps::beganOn(*this);
  return true;
}
void TouchCover::touchEnded(const Touch&) {
  // The callback may call hide(), which clears tapped_, so a copy is run.
  const Call<> tapped = tapped_;
  tapped();
}
bool TouchCover::backKey() {
  if (!isUp()) return false;
  touchEnded({});
  return true;
}

bool TouchDisabled::init() {
  takeTouches(touchlevel::kCovers);
  return true;
}
void TouchDisabled::show() { cover(blocker); }
void TouchDisabled::hide() { uncover(blocker); }

bool TouchPostNotify::init() {
  takeTouches(touchlevel::kCovers);
  return true;
}
void TouchPostNotify::show(const std::string& notification) {
  if (TouchPostNotify* made = cover(poster)) made->setNotify(notification);
}
void TouchPostNotify::hide() { uncover(poster); }
void TouchPostNotify::touchEnded(const Touch&) {
  // Copied, since a listener may remove this layer while the notification is being posted.
  const std::string name = notification_;
  if (!name.empty()) notifications::post(name);
}

bool TouchEffectLayer::init() {
  takeTouches(touchlevel::kNotices, false);
  return true;
}

bool TouchEffectLayer::touchBegan(const Touch& touch) {
  constexpr int kTag = 1;
  // Removes the sparks of the previous touch, so that they don't pile up.
  removeByTag(kTag);
  add(make<Particles>("dianji/newtouch.plist"), touch.now, 0, kTag);
  return true;
}
