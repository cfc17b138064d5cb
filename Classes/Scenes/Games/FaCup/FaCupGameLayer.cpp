/*
 * Keeps the time, the score and the supply of objects for a run, while the figures and objects
 * move and collide by themselves. init builds the scene, and the supply begins when the starter
 * ends and starterCallback sets two timers, one for new objects and one for the seconds. The
 * objects report back through the notifications that onEnter observes. The last of these leads to
 * loseGame, which halts the timers, shows the result and hands the score to onOver.
 */
#include "Scenes/Games/FaCup/FaCupGameLayer.h"

#include "Control/GmControl.h"
#include "Control/TouchLevel.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Games/FaCup/FaResultPop.h"
#include "Scenes/Games/Shared/Starter.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/base/clock.h"

bool FaCupGameLayer::init() {
  const float middle = height() / 2;
  addField();
  addScore();
  wolf_ = make<WolfRole>();
  add(wolf_, Vec{wolf_->position().x, middle - 190}, 1);
  player_ = make<PlayerRole>();
  add(player_, Vec{150, middle - 200}, 2);
  player_->setStatus(PlayerRole::Run);
  auto* signal = add(make<Starter>(), size().middle(), 60);
  signal->onEnd({this, &FaCupGameLayer::starterCallback});
  signal->show();
  takeTouches(touchlevel::kFront);
  return true;
}

void FaCupGameLayer::addField() {
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float foot = area.getOffsetBottom() + 80, lower = area.getMidLayoutBottom(), x = width() / 2;
  ground_ = add(make<Sprite>("fa_cup_bg2.jpg"), Vec{320, foot}, -1);
  const float shown = height() - area.getOffsetBottom();
  // A picture taller than the shown height loses the difference: 1200 against 1000 starts the part
  // at 200. A lower picture starts at 0.
  ground_->setPart({0, std::max(0.0f, ground_->height() - shown), 640, shown});
  ground_->setAnchor(0.5f, 0);
  auto* field = add(make<Panel>(640.0f, area.getMidLayoutTop() - lower - 120), 0, 80);
  field->setClipping(true);
  line_ = field->addNode(freshArmature("pass line"), x, height() / 2 - 80);
  line_->play("passline");
  cloud_ = add(freshArmature("cloudmove"), x, foot + 834);
  cloud_->play("cloudmove");
  add(make<Sprite>("fa_cup_tips.png"), x, lower + 100);
  shoot_ = add(GmControl::createButton("fa_shootbtn_1t.png", "fa_shootbtn_2t.png", "",
                                       {this, &FaCupGameLayer::shootBtnCallback}, touchlevel::kFront),
               320, lower + 230);
  shoot_->setName("shoot");
  shoot_->setVisible(false);
}

void FaCupGameLayer::addScore() {
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float line = area.getMidLayoutTop() - 150;
  effect_ = add(freshArmature("addscore"), Vec{width() / 2, area.getOffsetBottom() + 80 + 928}, 3);
  effect_->onMovement({this, &FaCupGameLayer::showEnd});
  effect_->setVisible(false);
  addFromLeft(*this, make<Sprite>("fa_cup_score.png"), {20, line});
  label_ = addFromLeft(*this, make<BitmapLabel>("0", "hv_score.fnt"), {100, line});
  label_->setName("score");
}

void FaCupGameLayer::onEnter() {
  Layer::onEnter();
  observe(BarrierItem::kShot, &FaCupGameLayer::showShootBtn);
  observe(BarrierItem::kShoot, &FaCupGameLayer::shootBall);
  observe(BarrierItem::kLost, &FaCupGameLayer::stopCreate);
  observe(BarrierItem::kOver, &FaCupGameLayer::loseGame);
}

bool FaCupGameLayer::touchBegan(const Touch& touch) { return ground_->box().contains(toOwn(touch.now)); }

void FaCupGameLayer::touchEnded(const Touch& touch) {
  constexpr float kSwipe = 20;
  const float up = touch.now.y - touch.start.y;
  if (up <= -kSwipe) player_->setStatus(PlayerRole::Slide);
  if (up < kSwipe) return;
  player_->setStatus(PlayerRole::Jump);
  // setStatus can refuse the jump, for example during a slide, so the button goes only if the
  // player is really in the air.
  if (player_->isJumping()) shoot_->setVisible(false);
}

void FaCupGameLayer::starterCallback() {
  createItem();
  schedule(&FaCupGameLayer::createItem, interval_);
  schedule(&FaCupGameLayer::tick, 1);
}

void FaCupGameLayer::addBarrier(int type) {
  add(make<BarrierItem>(type, *player_, *wolf_), BarrierItem::startOf(type, height()), 1);
}

// Adds an obstacle or leaves a gap; each fourth call adds a ball instead. Sometimes a bonus comes as well.
void FaCupGameLayer::createItem() {
  if (barriers_ == 3) {
    barriers_ = 0;
    addBarrier(BarrierItem::Ball);
  } else {
    // Below 400 comes a low obstacle, from 400 to 799 a high one, and from 800 a gap, which still
    // counts towards the next ball.
    const int chance = randomNumber(1000);
    ++barriers_;
    if (chance < 800) addBarrier(chance < 400 ? BarrierItem::Low : BarrierItem::High);
  }
  if (randomNumber(1000) <= 99) addBarrier(BarrierItem::Bonus);
}

// After 30, 60 and 90 seconds the interval drops by 0.1, from 1.2 to 0.9, where it stays. The
// timer is set again so that the new interval takes effect.
void FaCupGameLayer::tick() {
  constexpr int kFasterAfter = 30;
  raiseScore(1);
  if (++seconds_ < kFasterAfter) return;
  seconds_ = 0;
  if (interval_ <= 0.9) return;
  interval_ = static_cast<float>(interval_ - 0.1);
  unschedule(&FaCupGameLayer::createItem);
  schedule(&FaCupGameLayer::createItem, interval_);
}

void FaCupGameLayer::raiseScore(int points) {
  score_ += points;
  label_->setText(std::to_string(score_));
}

void FaCupGameLayer::showShootBtn(int state) {
  if (state == 2) shoot_->setVisible(false);
  // With the player at 150, the button appears while the wolf stands at step 0, 1 or 2, which is x
  // -15, 55 or 125. At step 3 it stands at 195, ahead of the player, and no button is offered.
  if (state == 1 && player_->position().x > wolf_->position().x) shoot_->setVisible(true);
}

// The tap just sets the flag. The shot happens when the ball meets the player, where
// BarrierItem::meetPlayer takes the flag back and posts kShoot.
void FaCupGameLayer::shootBtnCallback() {
  player_->isShooting = true;
  shoot_->setVisible(false);
}

void FaCupGameLayer::shootBall() {
  effect_->setVisible(true);
  effect_->play("anim");
}

// The points come when the animation completes, not when the shot is made; its other events are
// ignored.
void FaCupGameLayer::showEnd(const MovementEvent& event) {
  constexpr int kShotPoints = 100;
  if (event.kind != MovementEvent::Complete) return;
  raiseScore(kShotPoints);
  effect_->setVisible(false);
  effect_->stop();
}

void FaCupGameLayer::stopCreate() { unschedule(&FaCupGameLayer::createItem); }

void FaCupGameLayer::loseGame() {
  stopCreate();
  unschedule(&FaCupGameLayer::tick);
  line_->stop();
  cloud_->stop();
  // The two Ref members keep the figures alive after they leave the scene, as objects still on
  // their way read them by reference in update.
  player_->remove();
  wolf_->remove();
  FaResultPop::show(score_, FaResultPop::Lose, this);
  onOver(score_);
}
