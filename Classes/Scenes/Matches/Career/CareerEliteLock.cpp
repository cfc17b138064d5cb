/*
 * Shows or hides the elite lock, plays its opening and adds a light with sparks to celebrate. The
 * lock's frames stay loaded for the life of the node, the light's file only while light_ is set.
 */
#include "Scenes/Matches/Career/CareerEliteLock.h"

namespace {

constexpr const char *kLockFrames = "lockanim.xml", *kEliteLight = "eliteAnim/eliteAnim.ExportJson";

}  // namespace

CareerEliteLock::CareerEliteLock() { frameAnimations::addFile(kLockFrames); }
CareerEliteLock::~CareerEliteLock() { frameAnimations::removeFile(kLockFrames); }

void CareerEliteLock::onExit() {
  endCelebration();
  Node::onExit();
}

void CareerEliteLock::setLocked(bool locked) {
  if (lock_) std::exchange(lock_, nullptr)->remove();
  if (!locked) return;
  lock_ = add(make<Sprite>("lockanim1.png"));
  lock_->setName("elite lock");
}

void CareerEliteLock::springOpen() {
  // The opening also works without a shown lock, on an empty sprite made to carry the frames.
  if (!lock_) lock_ = add(make<Sprite>());
  if (const Ref<Action> frames = frameAnimations::action("lockanim"))
    lock_->run(act::sequence({act::delay(1), frames}));
}

void CareerEliteLock::celebrate() {
  // Ends a running celebration first, so each load of the light's file is matched by one removal.
  endCelebration();
  Armature::addFile(kEliteLight);
  light_ = add(make<Armature>("eliteAnim"));
  light_->setName("elite opens");
  light_->play("anim");
  scheduleOnce(&CareerEliteLock::showSparks, 0.1f);
}

void CareerEliteLock::showSparks() {
  constexpr int kSparks = 1001;
  removeByTag(kSparks);
  add(make<Particles>("eliteAnim/open quest.plist"), Vec{}, 0, kSparks);
}

void CareerEliteLock::endCelebration() {
  // light_ also tells whether the file is loaded, which makes repeated calls harmless.
  if (!light_) return;
  std::exchange(light_, nullptr)->remove();
  Armature::removeFile(kEliteLight);
}
