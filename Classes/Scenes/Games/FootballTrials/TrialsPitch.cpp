/*
 * Moves a view over a picture of the pitch from one seat to another, or plays a shot at the goal.
 * A run passes from run() through moveBall() to arrive(), a shot from shoot() through kick() and
 * fly() to arrive(), with timed actions calling the next step. begin() comes first in both, since
 * the later steps read the seats it stores. stop() cuts the chain and goes to arrive() at once.
 */
#include "Scenes/Games/FootballTrials/TrialsPitch.h"

#include <algorithm>
#include <cmath>

#include "Scenes/Common/Effects/FreshArmature.h"
#include "engine/scene/actions.h"

namespace {

constexpr Vec kShooter{-120, -124}, kBall{18, -180};
constexpr float kColumn = 245;  // points between two positions of a line

// The part of the pitch to show for a seat, in percent from its upper left corner.
Vec percentsOf(Seat seat) {
  constexpr float kLines[] = {100, 60, 26, 0};
  return {static_cast<float>(std::clamp(seat.place, 1, 3) - 1) * 50, kLines[std::clamp(seat.line, 1, 4) - 1]};
}

struct Road {
  const char* picture = nullptr;
  float anchor = 0.5f;
  bool mirrored = false;
  Vec begin{};
};

Road roadOf(Seat from, Seat to) {
  const int aside = to.place - from.place;
  // Places 1, 2 and 3 give -245, 0 and 245.
  const float x = kColumn * static_cast<float>(from.place - 2);
  switch (from.line) {
    case 1:  // the only position of line 1 is the middle one
      if (to.place == 2) return {"Trials_road2.png", 0.5f, false, {0, 290}};
      return {"Trials_road1.png", 1, to.place != 1, {0, 290}};
    case 2:
      if (std::abs(aside) > 1) return {};
      if (aside != 0) return {"Trials_road7.png", 0, aside < 0, {x, 807}};
      if (from.place == 2) return {"Trials_road4.png", 0.5f, false, {x, 807}};
      return {"Trials_road3.png", 1, from.place == 3, {x, 807}};
    case 3:
      if (from.place == 2) return {"Trials_road6.png", 0.5f, false, {x, 1233}};
      return {"Trials_road5.png", 0, from.place == 3, {x, 1233}};
    default:
      return {};
  }
}

}  // namespace

bool TrialsPitch::init() {
  constexpr Size kView{583, 605};
  setSize(640, kView.height);
  add(make<ImageView>("Trials_scrollViewBg1.png"), Vec{320, 299}, -1);
  view_ = add(make<ScrollView>(), 29, 0);
  view_->setDirection(ScrollDirection::Both);
  // The player can't drag the view, so it moves only by scrollTo().
  view_->setTouchable(false);
  view_->setBounces(false);
  view_->setSize(kView);
  field_ = view_->add(make<ImageView>("Trials_footBall.jpg"));
  field_->setAnchor(0.5f, 0);
  // The inner size below is 50 narrower and 100 lower than the picture, so this position cuts 25
  // points off each side and 100 off the lower end.
  field_->setPosition((field_->width() - 50) / 2, -100);
  goal_ = view_->add(make<ImageView>("Trials_qiumeng.jpg"));
  goal_->setAnchor(0.5f, 0);
  goal_->setPosition(goal_->width() / 2, -100);
  view_->setInnerSize({field_->width() - 50, field_->height() - 100});
  frame_ = add(make<ImageView>("Trials_scrollViewBg.png"), 320, 302);
  shooter_ = frame_->add(make<ImageView>("Trials_behand.png"), kShooter, 10);
  ball_ = frame_->add(make<ImageView>("Trials_qiu1.png"), kBall, -2);
  flyingBall_ = frame_->add(make<ImageView>("Trials_qiu2.png"), kBall, -2);
  // The hero has to exist before showGoal(), which sets its visibility.
  showHero("wolfball01");
  showGoal(false);
  return true;
}

void TrialsPitch::showHero(const char* name, bool mirrored) {
  if (hero_) hero_->remove();
  hero_ = frame_->addNode(freshArmature(name, "footBallTrials"), 0, heroY());
  if (mirrored) hero_->setScale(-1, 1);
  hero_->play("Animation1");
}

// Switches between the field with the hero and the goal with the shooter. The flying ball is
// hidden in both cases, until fly() shows it.
void TrialsPitch::showGoal(bool shown) {
  for (Node* part : std::initializer_list<Node*>{goal_, shooter_, ball_}) part->setVisible(shown);
  for (Node* part : std::initializer_list<Node*>{field_, hero_}) part->setVisible(!shown);
  flyingBall_->setVisible(false);
}

void TrialsPitch::jumpTo(Seat seat) { view_->scrollTo(percentsOf(seat), 0); }

void TrialsPitch::begin(Seat from, Seat to) {
  // A run still under way is ended first, while to_ is still its own target: arrive() jumps there
  // and clears running_.
  stop();
  running_ = true;
  from_ = from;
  to_ = to;
}

void TrialsPitch::run(Seat from, Seat to) {
  constexpr float kDrawn = 1;  // seconds in which the road is drawn
  begin(from, to);
  road_ = addRoad(from, to);
  if (!road_) return moveBall();
  road_->run(act::progressFromTo(kDrawn, 0, 100));
  // The wait is on the frame, not on the road, so stop() can cancel it by stopping the frame's
  // actions.
  frame_->run(act::sequence({act::delay(kDrawn), act::call(this, &TrialsPitch::moveBall)}));
}

ProgressBar* TrialsPitch::addRoad(Seat from, Seat to) {
  const Road road = roadOf(from, to);
  if (!road.picture) return nullptr;
  auto* bar = field_->addNode(make<ProgressBar>(make<Sprite>(road.picture)), road.begin.x, road.begin.y);
  bar->setGrowth({0.5f, 0}, {0, 1});
  bar->setAnchor(road.anchor, 0);
  if (road.mirrored) bar->setScale(-1, 1);
  return bar;
}

void TrialsPitch::moveBall() {
  constexpr float kSpeed = 150;  // points per second
  const Vec delta = percentsOf(to_) - percentsOf(from_);
  const Size field = view_->innerSize();
  const float seconds = std::hypot(field.width * delta.x, field.height * delta.y) / 100 / kSpeed;
  showHero("wolfball02", to_.place < from_.place || from_.place == 3);
  view_->scrollTo(percentsOf(to_), seconds);
  frame_->run(act::sequence({act::delay(seconds), act::call(this, &TrialsPitch::arrive)}));
}

void TrialsPitch::shoot(Seat to) {
  begin({4, 2}, to);
  showGoal(true);
  shooter_->setPosition(kShooter);
  view_->scrollTo(Vec{0, 100}, 0);
  shooter_->run(act::sequence({act::moveTo(0.2f, {-45, -100}), act::call(this, &TrialsPitch::kick)}));
}

// The light plays at the ball for 2/9 of a second before the ball leaves.
void TrialsPitch::kick() {
  light_ = frame_->addNode(freshArmature("light02", "luckyTree"), kBall.x - 20, kBall.y);
  light_->play("Animation1");
  frame_->run(act::sequence({act::delay(2.0f / 9), act::call(this, &TrialsPitch::fly)}));
}

void TrialsPitch::fly() {
  // Clearing light_ here keeps arrive() from removing the light a second time.
  std::exchange(light_, nullptr)->remove();
  ball_->setVisible(false);
  flyingBall_->setVisible(true);
  flyingBall_->setPosition(kBall);
  const act::Any curve = act::bezierBy(0.7f, {26.75f, 344.75f}, {53.5f, 371.5f}, {107, 170});
  flyingBall_->run(
      act::sequence({act::together({act::easeInOut(curve, 0.7f), act::rotateBy(0.7f, 360), act::scaleTo(0.7f, 0.7f)}),
                     act::jumpBy(1, {60, -10}, 50, 2), act::call(this, &TrialsPitch::arrive)}));
}

void TrialsPitch::stop() {
  if (!running_) return;
  // These three carry the pending callbacks. Left running, they would call a later step, and
  // arrive() again, after the end.
  for (Node* part : std::initializer_list<Node*>{frame_, shooter_, flyingBall_}) part->stopActions();
  arrive();
}

// The common end of a run, a shot and stop(). onArrived comes last, with running_ already false,
// so its receiver can start the next run without this one undoing it.
void TrialsPitch::arrive() {
  running_ = false;
  if (road_) std::exchange(road_, nullptr)->remove();
  if (light_) std::exchange(light_, nullptr)->remove();
  showHero("wolfball01");
  showGoal(false);
  jumpTo(to_);
  onArrived();
}
