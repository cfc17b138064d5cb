/*
 * Moves the player, the wolf and the objects by timed actions. A BarrierItem crosses the window
 * and compares its box with the figures in update until its first contact, which ends the checks.
 * Contact can change the speeds of both figures, which return to normal by themselves, and post
 * notifications for the layer of the game.
 */
#include "Scenes/Games/FaCup/FaCupRoles.h"

#include "Scenes/Common/Effects/FreshArmature.h"

namespace {

constexpr int kStatusTag = 1001, kSpeedTag = 1002;
constexpr float kAct = 0.8f;  // seconds of a jump, a slide, a change of speed, and a step of the wolf

struct RoleStatus {
  const char* movement;
  Size size;
};
// Indexed by PlayerRole::Status, which starts at 1, so the first entry is just a filler.
constexpr RoleStatus kStatuses[] = {{"", {}},           {"idle", {90, 220}},  {"run", {90, 220}},
                                    {"eat", {90, 220}}, {"slide", {140, 60}}, {"jump", {80, 220}}};

struct BarrierKind {
  const char* armature;
  Size size;
  Vec place;   // position of the armature
  float line;  // height above the middle of the window
};
constexpr BarrierKind kBarriers[] = {{"faItem1", {48, 81}, {24, 0}, -200},
                                     {"faItem2", {66, 89}, {33, 0}, -50},
                                     {"faItem3", {66, 65}, {40, -15}, 40},
                                     {"ball", {32, 67}, {12, 0}, -200}};

float wolfPlace(int step) { return static_cast<float>(step) * 70 - 15; }

}  // namespace

bool PlayerRole::init() {
  armature_ = add(freshArmature("cc"), 30, 20);
  armature_->setScale(0.5f);
  armature_->play("idle");
  setSize(kStatuses[Idle].size);
  return true;
}

void PlayerRole::setStatus(int status) {
  constexpr float kEating = 0.5f, kRest = 0.9f;
  const bool acts = status == Slide || status == Jump;
  if (status == status_ || (status == Eat && status_ != Run)) return;
  if (acts && (!isReady_ || status_ == Slide || status_ == Jump)) return;
  // Cancels the return to Run that an earlier status left behind. Otherwise a jump that begins 0.2
  // seconds into Eat would be cut short after 0.3 seconds.
  stopAction(kStatusTag);
  setSize(kStatuses[status].size);
  armature_->play(kStatuses[status].movement);
  status_ = status;
  if (status == Jump) run(act::jumpBy(kAct, {}, 200, 1));
  if (acts || status == Eat)
    run(act::sequence({act::delay(acts ? kAct : kEating), act::call(this, &PlayerRole::resetPlayer)}), kStatusTag);
  if (!acts) return;
  isReady_ = false;
  // The rest counts from the start of the act, so 0.1 seconds of it remain after a jump or slide
  // of 0.8. It has no tag, so a change of status does not cancel it.
  run(act::sequence({act::delay(kRest), act::call(this, &PlayerRole::resetActionState)}));
}

void PlayerRole::setSpeedStatus(int speed) {
  constexpr float kSpeeds[] = {2, 0.5f, 1};
  if (speed == speed_) return;
  stopAction(kSpeedTag);
  // Fast during Slow, or Slow during Fast, gives Usual at once; from Usual the new speed holds for
  // 0.8 seconds.
  speed_ = speed_ == Usual ? speed : Usual;
  armature_->setSpeed(kSpeeds[speed_]);
  if (speed_ != Usual) run(act::sequence({act::delay(kAct), act::call(this, &PlayerRole::resetSpeed)}), kSpeedTag);
}

bool WolfRole::init() {
  auto* armature = add(freshArmature("wolf"), 42, 18);
  armature->setScale(0.5f);
  armature->play("run");
  setSize(100, 100);
  setX(wolfPlace(0));
  return true;
}

void WolfRole::setSpeedStatus(int speed) {
  constexpr int kLastStep = 5;
  if (speed == speed_) return;
  if (speed != Resting && step_ == (speed == Forward ? kLastStep : 0)) return;
  stopActions();
  speed_ = speed_ == Resting ? speed : Resting;
  if (speed == Resting) return;
  // The step changes when the move starts, and the target follows from the step. A wolf turned
  // back on its way from 55 to 125 therefore ends exactly at 55.
  step_ += speed == Forward ? 1 : -1;
  run(act::sequence({act::moveTo(kAct, {wolfPlace(step_), position().y}), act::call(this, &WolfRole::resetSpeed)}));
}

Vec BarrierItem::startOf(int type, float height) { return {720, height / 2 + kBarriers[type - 1].line}; }

bool BarrierItem::init() {
  const BarrierKind& kind = kBarriers[type_ - 1];
  setSize(kind.size);
  armature_ = add(freshArmature(kind.armature), kind.place, 1);
  armature_->play("idle");
  // From 720 to -80 in 2 seconds is 400 units a second, so a ball passes kNear 0.3 seconds after
  // it appears.
  run(act::sequence({act::moveBy(2, {-800, 0}), act::call(this, &BarrierItem::moveCallback)}));
  return true;
}

void BarrierItem::onEnter() {
  Node::onEnter();
  scheduleUntilExit(0, &BarrierItem::update);
}

void BarrierItem::update() {
  constexpr float kNear = 600;
  if (isMet_) return;
  // The player comes first, so a ball that touches both figures is his.
  if (box().intersects(player_.box()))
    meetPlayer();
  else if (type_ == Ball && box().intersects(wolf_.box()))
    meetWolf();
  if (type_ != Ball || isNear_ || position().x > kNear) return;
  isNear_ = true;
  notifications::post(kShot, 1);
}

void BarrierItem::click() {
  isMet_ = true;
  armature_->play("click");
}

void BarrierItem::meetPlayer() {
  click();
  if (type_ == Ball) {
    // Ends the flight and with it the removal at its end, which is set again for 1 second later.
    stopActions();
    run(act::sequence({act::delay(1), act::call(this, &BarrierItem::moveCallback)}));
    notifications::post(kShot, 2);
    // exchange clears the flag, so one tap serves one ball. A ball got without a tap ends here,
    // with no points and no change of speed.
    if (!std::exchange(player_.isShooting, false)) return;
    notifications::post(kShoot);
  }
  wolf_.setSpeedStatus(type_ == Bonus ? WolfRole::Back : WolfRole::Forward);
  player_.setSpeedStatus(type_ == Bonus ? PlayerRole::Fast : PlayerRole::Slow);
  if (type_ == High || type_ == Bonus) player_.setStatus(PlayerRole::Eat);
}

void BarrierItem::meetWolf() {
  click();
  stopActions();
  // The end comes in two steps: kLost goes out at once, and kOver half a second later.
  run(act::sequence({act::delay(0.5f), act::call(this, &BarrierItem::endGameCallback)}));
  notifications::post(kLost);
}

void BarrierItem::endGameCallback() {
  remove();
  notifications::post(kOver);
}
