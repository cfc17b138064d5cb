/*
 * Moves a stage forward by hand with stage::step(), so that timers, actions, touches and node
 * order can be checked at exact moments. The fixture opens a stage with an empty scene, and nodes
 * become active by entering it. Ticker counts calls from timers, notifications and actions in one
 * number. Pressable writes its events into a string that several nodes share, so one comparison
 * also shows their order.
 */
#include <gtest/gtest.h>

#include "engine/scene/actions.h"
#include "engine/scene/backkey.h"
#include "engine/scene/stage.h"

namespace {

class Stage : public ::testing::Test {
 protected:
  Stage() {
    stage::open(640, 1386);
    show();
  }
  // The scene is released first, so that its nodes leave while the stage is still open.
  ~Stage() override {
    scene_ = {};
    stage::close();
  }
  void show() {
    scene_ = make<Scene>();
    stage::run(scene_);
    // A step of no time lets the change of scene happen without moving timers or actions forward.
    stage::step(0);
  }
  Ref<Scene> scene_;
};

struct Ticker : Node {
  int ticks = 0, entered = 0, exited = 0;
  float since = 0;
  void tick(float seconds) { ++ticks, since = seconds; }
  void count() { ++ticks; }
  void tock() { ++ticks; }
  void removeSelf() {
    ++ticks;
    remove();
  }
  void stopAll() {
    ++ticks;
    stopActions();
  }
  // The timer and the observer are set up anew at each entry, so the 0.5 seconds start from zero
  // whenever the node returns.
  void onEnter() override {
    Node::onEnter();
    ++entered;
    scheduleUntilExit(0.5f, &Ticker::count);
    observe("event", &Ticker::count);
  }
  void onExit() override {
    ++exited;
    Node::onExit();
  }
};

TEST_F(Stage, ANodeThatIsAddedAgainKeepsItsTimersButNotItsActions) {
  auto ticker = make<Ticker>();
  scene_->add(ticker);
  ticker->schedule(&Ticker::tick, 1);
  ticker->schedule(&Ticker::tock, 1);
  ticker->run(act::moveBy(1, {100, 0}));
  stage::step(0.4f);
  EXPECT_FLOAT_EQ(ticker->position().x, 40);

  // Under another scene everything pauses, and continues afterwards.
  stage::push(make<Scene>());
  stage::step(0);
  notifications::post("event");
  stage::step(5);
  EXPECT_EQ(ticker->ticks, 0);
  stage::pop();
  stage::step(5);  // the old scene returns at the end of this step
  stage::step(0.2f);
  EXPECT_FLOAT_EQ(ticker->position().x, 60);

  ticker->remove();
  EXPECT_FALSE(ticker->hasActions());
  stage::step(5);
  scene_->add(ticker);
  // The timers had counted 0.4 + 0.2 seconds before the removal, and 0.39 more make 0.99, just
  // short of their interval of 1. The timer from onEnter() has started again and stands at 0.39 of
  // 0.5.
  stage::step(0.39f);
  EXPECT_EQ(ticker->ticks, 0);
  stage::step(0.01f);
  EXPECT_EQ(ticker->ticks, 2) << "one call of each timer";
  EXPECT_FLOAT_EQ(ticker->since, 1);
  EXPECT_FLOAT_EQ(ticker->position().x, 60);
  EXPECT_EQ(ticker->entered, 3);
  EXPECT_EQ(ticker->exited, 2);
}

TEST_F(Stage, ATimerRunsOnceForSeveralMissedIntervals) {
  auto ticker = make<Ticker>();
  timers::schedule({ticker.get(), &Ticker::tick}, 0.25f);
  // Three intervals have passed but give one call. The remaining 0.0625 seconds are kept, so
  // 0.1875 more complete the next interval. These fractions are exact in binary, so rounding
  // cannot delay the call.
  stage::step(0.8125f);
  EXPECT_EQ(ticker->ticks, 1);
  stage::step(0.1875f);
  EXPECT_EQ(ticker->ticks, 2);
  timers::schedule({ticker.get(), &Ticker::tick}, 1 / 60.0f, 3);
  for (int i = 0; i < 10; ++i) stage::step(1 / 60.0f);
  EXPECT_EQ(ticker->ticks, 5);
  timers::schedule({ticker.get(), &Ticker::tick}, 1);
  const int before = timers::count();
  // The timer holds no reference to its target, so this destroys the ticker and its timer goes
  // with it.
  ticker = {};
  EXPECT_EQ(timers::count(), before - 1);
}

TEST_F(Stage, AFrameNeverCountsAsMoreThanOneSecond) {
  auto node = scene_->add(make<Ticker>());
  node->run(act::forEver(act::sequence({act::moveBy(0.5f, {1, 0}), act::delay(0.5f)})));
  stage::step(20 * 86400.0f);  // the computer has slept
  EXPECT_FLOAT_EQ(node->position().x, 1);
}

TEST_F(Stage, ActionsMayRemoveTheirNodeOrStopThemselves) {
  auto node = make<Ticker>();
  scene_->add(node);
  node->run(
      act::sequence({act::delay(0), act::call(node.get(), &Ticker::removeSelf), act::call(node.get(), &Ticker::count),
                     act::delay(3), act::call(node.get(), &Ticker::count)}));
  EXPECT_EQ(node->ticks, 0);
  for (int i = 0; i < 5; ++i) stage::step(1);
  // The timer has to run before the actions, or the removal would end it uncounted. The call right
  // after removeSelf() still happens, but the one behind the delay does not, because a removed
  // node loses its actions.
  EXPECT_EQ(node->ticks, 3);  // its own timer, then the two steps
  EXPECT_EQ(node->parent(), nullptr);

  scene_->add(node);
  node->ticks = 0;
  node->run(act::forEver(act::sequence({act::delay(0.01f), act::call(node.get(), &Ticker::stopAll)})));
  // This time holds 30 rounds of 0.01 seconds, of which the first must be the last. It is also too
  // short for the node's own timer, which would add to the count.
  stage::step(0.3f);
  EXPECT_EQ(node->ticks, 1);
  EXPECT_EQ(actions::count(), 0);

  const Weak<Node> gone(scene_->add(make<Node>()));
  gone->run(act::sequence({act::fadeOut(0.1f), act::removeSelf()}));
  stage::step(1);
  EXPECT_FALSE(gone);
}

TEST_F(Stage, ActionsCanBeCombined) {
  Node* node = scene_->add(make<Node>());
  const auto to = act::moveTo(1, {100, 0});
  node->run(act::sequence({to, act::moveBy(1, {0, 50}), to->copy()->reverse()}));
  node->run(act::repeat(act::rotateBy(1, 90), 3));
  node->run(act::easeIn(act::sequence({act::scaleTo(1, 3), act::scaleTo(1, 2)}), 2));
  // After 1.5 seconds the second move is half done, and one and a half turns of 90 degrees make
  // 135. The easing squares the share of time: 0.75 becomes 0.5625, or 1.125 of 2 seconds, so the
  // scale is an eighth of the way from 3 to 2.
  for (int i = 0; i < 2; ++i) stage::step(0.75f);
  EXPECT_EQ(node->position(), (Vec{100, 25}));
  EXPECT_FLOAT_EQ(node->rotation(), 135);
  EXPECT_NEAR(node->scaleX(), 2.875f, 0.001f);
  for (int i = 0; i < 2; ++i) stage::step(0.75f);
  EXPECT_FLOAT_EQ(node->rotation(), 270);
  EXPECT_FLOAT_EQ(node->scaleX(), 2);
  // -80 degrees is the same direction as 280, and the turn takes the short way there from 270.
  node->run(act::rotateTo(1, -80));
  stage::step(0.5f);
  EXPECT_FLOAT_EQ(node->rotation(), 275);
}

struct Pressable : Node {
  explicit Pressable(std::string* said, const char* name, bool claims = true) : said(said), claims(claims) {
    setName(name);
  }
  bool touchBegan(const Touch&) override {
    *said += name();
    if (leaves) leaves->remove();
    return claims;
  }
  void touchMoved(const Touch&) override { *said += "-" + name(); }
  void touchEnded(const Touch&) override { *said += "." + name(); }
  void touchCancelled(const Touch&) override { *said += "x" + name(); }
  bool backKey() override {
    *said += "b" + name();
    return claims;
  }
  std::string* said;
  bool claims;
  Node* leaves = nullptr;
};
struct Pop : Pressable {
  using Pressable::Pressable;
  // Entering first makes this node older than its children, so at equal priority they are asked
  // before it.
  bool entersBeforeChildren() const override { return true; }
};

TEST_F(Stage, TouchesGoToNodesByPriorityAndThenToTheNewestFirst) {
  std::string said;
  auto pop = make<Pop>(&said, "P");
  auto one = make<Pressable>(&said, "1", false), two = make<Pressable>(&said, "2"), low = make<Pressable>(&said, "L");
  pop->takeTouches(-5);
  one->takeTouches(-5);
  two->takeTouches(-5, false);
  low->takeTouches(2147483647);
  pop->add(two);
  pop->add(one);
  scene_->add(low);
  scene_->add(pop);
  touches::press({1, 1});
  touches::move({2, 2});
  touches::lift({3, 3});
  // Node 1 declines the touch and hears no more of it. Node 2 claims it but lets it pass on
  // because of the false above, and P keeps it from L.
  EXPECT_EQ(said, "12P-2-P.2.P");

  // A node that is removed during a touch gets no more events. A layer that stops taking touches and starts again still
  // comes after its buttons.
  said = "";
  pop->refuseTouches();
  pop->takeTouches(-5);
  one->leaves = two.get();
  touches::press({1, 1});
  pop->remove();
  touches::lift({1, 1});
  EXPECT_EQ(said, "1P");

  said = "";
  scene_->add(pop);
  pressBackKey();
  EXPECT_EQ(said, "b1bP");

  said = "";
  pop->setVisible(false);
  pressBackKey();
  EXPECT_EQ(said, "bL");
}

TEST_F(Stage, PositionsAreConvertedThroughTheWholeTree) {
  Node* outer = scene_->add(make<Node>(), 100, 200);
  outer->setSize(50, 20);
  outer->setAnchor(0.5f, 0.5f);
  outer->setRotation(90);
  Node* inner = outer->add(make<Node>(), 10, 0);
  inner->setSize(10, 10);
  // The inner origin is (-15, -10) from the outer anchor point. A clockwise quarter turn makes
  // that (-10, 15), and adding (100, 200) gives (90, 215).
  const Vec world = inner->toWorld({0, 0});
  EXPECT_NEAR(world.x, 90, 0.001f);
  EXPECT_NEAR(world.y, 215, 0.001f);
  EXPECT_TRUE(inner->contains({95, 210}));
  outer->setScale(2);
  EXPECT_NEAR(inner->toWorld({0, 0}).y, 230, 0.001f);
  outer->setScale(0);
  // A scale of 0 cannot be inverted, so the answer must be no even at the point to which the node
  // has shrunk.
  EXPECT_FALSE(inner->contains({100, 200}));
  EXPECT_EQ(scene_->find("nobody"), nullptr);
}

TEST_F(Stage, ChildrenAreSortedByZAndThenByOrderOfAdding) {
  Node* first = scene_->add(make<Node>(), Vec{}, 0, 1);
  scene_->add(make<Node>(), Vec{}, 0, 2);
  scene_->add(make<Node>(), Vec{}, -1, 3);
  first->setZ(5);
  EXPECT_EQ(scene_->children().back().get(), first);
  // A stable sort of the current sequence would now leave this node behind number 2, since z 5 had
  // moved it to the end. The order of adding must decide instead.
  first->setZ(0);
  std::vector<int> tags;
  for (auto& child : scene_->children()) tags.push_back(child->tag());
  EXPECT_EQ(tags, (std::vector<int>{3, 1, 2}));
  scene_->removeAll();
  EXPECT_TRUE(scene_->children().empty());
}

}  // namespace
