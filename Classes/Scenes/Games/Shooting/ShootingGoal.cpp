/*
 * Plays a round at the goal, driven by state_. showMenshen() brings in the goalkeeper, the next
 * tap turns the awards over (Waiting to Turning), and the end of that animation sets Ready. A tap
 * on a place then stores aim_ and calls onAim; the owner answers with shoot(), which reveals the
 * awards and ends in onShot. New awards can be dealt with refresh() before the cards are turned.
 * The animations are timed sequences, and coverFor() keeps touches away while they run.
 */
#include "Scenes/Games/Shooting/ShootingGoal.h"

#include "Base/Texts.h"
#include "Control/GmControl.h"
#include "Data/Players/PlayerData.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Effects/TurnCard.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/clock.h"
#include "engine/draw/armature.h"

namespace {

constexpr float kTurn = 0.3f, kKeeperY = -240;

// Indexes 0 to 3 form the upper row and the rest the lower one, 140 apart. Index 5 is the second
// of the lower row: 140 * 1 - 211 = -71, at y -100.
Vec placeInGoal(size_t index) {
  constexpr size_t kUpperRow = 4;
  const bool isUpper = index < kUpperRow;
  return {140 * static_cast<float>(isUpper ? index : index - kUpperRow) - 211, isUpper ? 10.0f : -100.0f};
}

// Returns the goalkeeper's picture. In a low window it would cover the bar at the bottom, so its lower part is cut off.
Ref<Sprite> keeperAboveBar(const std::string& picture) {
  constexpr float kScale = 1.3f;
  const auto keeper = make<Sprite>(picture);
  keeper->setScale(kScale);
  const LayoutHelp& window = *LayoutHelp::getInstance();
  const float bar = window.getMidLayoutBottom() - window.getWinHeight() / 2;
  // The distance from the keeper's middle to the bar is divided by the scale to get picture units.
  // With a picture 400 high and the bar at -370, 200 + 130 / 1.3 = 300 units stay visible.
  const float whole = keeper->height(), seen = whole / 2 + (kKeeperY - bar) / kScale;
  if (seen >= whole) return keeper;
  keeper->setPart({0, 0, keeper->width(), seen});
  // Keeps the middle of the whole picture at the node's position after the cut. With 300 of 400
  // units left, the anchor is 1 - 200 / 300, a third of the way up.
  keeper->setAnchor(0.5f, 1 - whole / 2 / seen);
  return keeper;
}

}  // namespace

void coverFor(TouchCover& cover, float seconds) {
  cover.show();
  // A hide still waiting from an earlier call would otherwise lift the cover before the new time
  // is over.
  cover.stopActions();
  cover.run(act::sequence({act::delay(seconds), act::call(&cover, &TouchCover::hide)}));
}

ShootingGoal::ShootingGoal(const Dictionary<GoodsVo>& awards, int keeperId, bool canRefresh, TouchCover& cover)
    : ImageView("MenShen_Bg_2.jpg"), awards_(awards), keeperId_(keeperId), canRefresh_(canRefresh), cover_(cover) {}

bool ShootingGoal::init() {
  setOpacity(0);
  refresh_ = add(GmControl::createUIButton("shuaxin"), 0, barButtonY() - LayoutHelp::getInstance()->getWinHeight() / 2);
  refresh_->setZooms(false);
  refresh_->setName("refresh");
  refresh_->onTap(this, &ShootingGoal::refreshBtnCallback);
  refresh_->setVisible(canRefresh_);
  refresh_->setTouchable(canRefresh_);
  for (auto [id, award] : awards_) addPlace(award);
  addWords();
  const AuditUtil& pictures = *AuditUtil::getInstance();
  keeper_ = add(keeperAboveBar(pictures.getMenshenKeeper(keeperId_)), Vec{-810, kKeeperY}, 2);
  kicker_ = add(make<Sprite>(pictures.getMenshenKicker()), Vec{-160, -240}, 3);
  kicker_->setOpacity(0);
  ball_ = add(make<Node>(), Vec{0, -320}, 3);
  ball_->setScale(1.5f);
  ballPicture_ = ball_->add(make<Sprite>("football2.png"), Vec{}, 3);
  ballPicture_->setOpacity(0);
  return true;
}

void ShootingGoal::addPlace(const GoodsVo& award) {
  const Vec place = placeInGoal(places_.size());
  // The tag is the index that the place gets in places_ below, and qiumenRectCallback() takes it
  // as aim_. Both must stay equal.
  auto* rect = add(make<ImageView>("MenShenRect.png"), place, 1, static_cast<int>(places_.size()));
  rect->setName(formatted("place %d", places_.size() + 1));
  rect->onTap(this, &ShootingGoal::qiumenRectCallback);
  places_.push_back({rect, addIcon(award, place), {}});
}

void ShootingGoal::addWords() {
  PlayerInstanceVo keeper;
  PlayerData::getInstance()->getPlayerInfoById(keeperId_, keeper);
  words_ = add(make<Sprite>("MenShen_Keeper_Words.png"), Vec{690, -320});
  addText<TextView>(*words_, formatted("%s:", keeper.getName()), {110, 95}, {.size = 22});
  // Ids below 1 use the line without a number; id 3 gives "Declaration3".
  const std::string line = keeperId_ >= 1 ? formatted("Declaration%d", keeperId_) : "Declaration";
  addText<TextView>(*words_, "  " + texts::menShenRule(line), {110, 60})->setArea({300, 0});
  addText<TextView>(*words_, texts::menShenRule("TouchContinue"), {280, 20}, {.size = 18, .color = colors::black});
}

Ref<Node> ShootingGoal::addIcon(const GoodsVo& award, Vec place) {
  constexpr float kWidth = 69;
  Ref<Node> icon = goodsIcon(award, {.counts = true, .over = "0-0"});
  // An empty node stands in for a missing icon, so that turning and removing a place's icon needs
  // no null check. Its width may be 0, hence the test before the division.
  if (!icon) icon = make<Node>();
  if (icon->width() > 0) icon->setScale(kWidth / icon->width());
  add(icon, place, 2);
  return icon;
}

Ref<Node> ShootingGoal::addBack(Vec place) {
  const auto back = make<Sprite>("goodsflip.png");
  add(back, place, 2);
  return back;
}

void ShootingGoal::showMenshen() {
  coverFor(cover_, 1.1f);
  words_->run(act::moveTo(1, {50, -320}));
  keeper_->run(act::moveTo(1, {-160, kKeeperY}));
  onTap(this, &ShootingGoal::showAwordAnimation);
}

void ShootingGoal::qiumenRectCallback(Widget* rect) {
  // The places lie over the goal, so a first tap on one of them has to count as a tap on the goal.
  // While the cards turn, and after the shot, taps are ignored.
  if (state_ == Waiting) return showAwordAnimation();
  if (state_ != Ready) return;
  aim_ = static_cast<size_t>(rect->tag());
  onAim();
}

void ShootingGoal::showAwordAnimation() {
  if (state_ != Waiting) return;
  state_ = Turning;
  setTouchable(false);
  coverFor(cover_, 2.2f);
  refresh_->setVisible(false);
  refresh_->setTouchable(false);
  words_->run(act::sequence({act::moveTo(1, {690, -320}), act::hide()}));
  keeper_->run(act::sequence({act::moveTo(1, {-800, kKeeperY}), act::hide()}));
  kicker_->run(act::sequence({act::delay(1), act::fadeIn(1)}));
  // The end of the ball's fade, after 2 seconds, is what sets Ready. The cover stays 0.2 seconds
  // longer.
  ballPicture_->run(
      act::sequence({act::delay(1), act::fadeIn(1), act::call(this, &ShootingGoal::showAwordAnimationFinished)}));
  float delay = 0.2f;
  for (Place& place : places_) {
    const Vec home = place.rect->position();
    place.back = addBack(home);
    turnCard(*place.icon, *place.back, delay, kTurn);
    // The backs meet at one point from 1.5 to 1.7 seconds, wait until 2.2 and are home at 2.4.
    // Each returns to its own place; the mixing is only for show, as stopSheMen() deals the awards
    // later.
    place.back->run(
        act::sequence({act::delay(1.5f), act::moveTo(0.2f, {0, -45}), act::delay(0.5f), act::moveTo(0.2f, home)}));
    delay += 0.1f;
  }
}

// Needs a stored aim_ and the card backs from showAwordAnimation(). The ball reaches the goal
// after 0.5 seconds, where stopSheMen() turns the cards, drops until 0.6, and onShot follows at
// 1.5.
void ShootingGoal::shoot(long long won) {
  state_ = Shot;
  won_ = won;
  coverFor(cover_, 1.2f);
  const Vec goal = places_[aim_].rect->position();
  ball_->add(make<Particles>("shoot.plist"), Vec{}, 1);
  kicker_->run(act::fadeOut(0.2f));
  ball_->run(
      act::sequence({act::delay(0.3f), act::easeOut(act::moveTo(0.2f, goal), 1),
                     act::call(this, &ShootingGoal::stopSheMen), act::easeOut(act::moveTo(0.1f, {goal.x, -160}), 1),
                     act::delay(0.9f), act::call(this, &ShootingGoal::showProp)}));
  // Runs beside the flight and shrinks the ball from 1.5 to 1, as if it flew away from the viewer.
  ball_->run(act::sequence({act::delay(0.3f), act::scaleTo(0.3f, 1)}));
}

// Shows at the chosen place what was won. The other awards then appear at the other places, in random order.
void ShootingGoal::stopSheMen() {
  Dictionary<GoodsVo> left = awards_;
  // An id that is not among the awards leaves the chosen place closed.
  if (const GoodsVo* won = left.at(won_)) reveal(places_[aim_], *won, 0);
  left.remove(won_);
  for (size_t i = 0; i < places_.size(); ++i) {
    if (i == aim_ || left.empty()) continue;
    // Each award drawn is removed from the copy, so none appears twice. With fewer awards than
    // places, the remaining cards stay closed.
    const long long id = left.keys()[static_cast<size_t>(randomNumber(left.count()))];
    reveal(places_[i], *left.at(id), 0.5f);
    left.remove(id);
  }
}

void ShootingGoal::reveal(Place& place, const GoodsVo& award, float delay) {
  const Vec home = place.rect->position();
  place.back->stopActions();  // the card may still be moving
  place.back->setVisible(true);
  place.back->setPosition(home);
  // The icon from before the turn may show another award than the one dealt to this place now, so
  // it is replaced.
  place.icon->remove();
  place.icon = addIcon(award, home);
  turnCard(*place.back, *place.icon, delay, kTurn);
}

void ShootingGoal::refresh(const Dictionary<GoodsVo>& awards) {
  coverFor(cover_, 1.2f);
  awards_ = awards;
  refresh_->setTouchable(false);
  setTouchable(false);
  for (Place& place : places_) {
    place.back = addBack(place.rect->position());
    turnCard(*place.icon, *place.back, 0.2f, kTurn);
  }
  // The steps follow the card turns: a delay of 0.2 plus kTurn makes the 0.5 seconds before each
  // callback. The icons are swapped while the backs cover them.
  run(act::sequence({act::delay(0.5f), act::call(this, &ShootingGoal::refreshAnimationCb1), act::delay(0.5f),
                     act::call(this, &ShootingGoal::refreshAnimationCb2)}));
}

void ShootingGoal::refreshAnimationCb1() {
  size_t index = 0;
  for (auto [id, award] : awards_) {
    if (index == places_.size()) break;
    Place& place = places_[index++];
    place.icon->remove();
    place.icon = addIcon(award, place.rect->position());
    turnCard(*place.back, *place.icon, 0.2f, kTurn);
  }
}

void ShootingGoal::refreshAnimationCb2() {
  // These backs served only this refresh; showAwordAnimation() adds its own.
  for (Place& place : places_) place.back->remove();
  refresh_->setTouchable(true);
  setTouchable(true);
}
