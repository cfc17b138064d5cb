/*
 * Checks which screen the LayerController shows as screens are pushed, replaced and closed and as
 * tabs change. The controller is a singleton, so SetUp gives it a new parent and two main layers,
 * and TearDown empties it again for the next test. The shown names tell what is visible, and the
 * count of living nodes tells whether closed screens are freed.
 */
#include <gtest/gtest.h>

#include "Control/LayerController.h"
#include "engine/base/mainthread.h"

namespace {

struct Named : Layer {
  explicit Named(const std::string& name) { setName(name); }
};

class Navigation : public testing::Test {
 protected:
  void SetUp() override {
    control->setParentLayer(parent.get());
    for (int tag : {1, 2}) control->addMainLayerWithTag(make<Named>("main" + std::to_string(tag)), tag);
    control->jumpToMainLayerByTag(1);
  }
  void TearDown() override {
    // purgeSelf leaves the deletion to the main thread's queue, which has to run before the
    // fixture and its parent layer go away.
    control->purgeSelf();
    runWaitingOnMain();
  }
  void push(const std::string& name, bool isJump = false) { control->pushSubLayer(make<Named>(name), isJump); }
  // Returns the names of all shown layers. Only one may be shown at a time.
  std::string shown() const {
    std::string all;
    // Two visible layers would give a joined name such as "main1a" and fail the comparison.
    for (const auto& child : parent->children()) all += child->name();
    return all;
  }
  LayerController* control = LayerController::getInstance();
  Ref<Layer> parent = make<Layer>();
};

TEST_F(Navigation, OneScreenAtATimeIsShownOverTheMainLayer) {
  EXPECT_EQ(shown(), "main1");
  push("a");
  push("b");
  EXPECT_EQ(shown(), "b");
  control->replaceSubLayer(make<Named>("c"));
  EXPECT_EQ(shown(), "c");
  control->popSubLayer();
  EXPECT_EQ(shown(), "a");
  control->popSubLayer();
  // One close too many leaves the main layer in place.
  control->popSubLayer();
  EXPECT_EQ(shown(), "main1");
  control->replaceSubLayer(make<Named>("d"));
  EXPECT_EQ(shown(), "d");
  control->popSubLayer();
  EXPECT_EQ(shown(), "main1");

  const int before = Node::alive();
  push("a");
  push("b");
  push("c");
  control->jumpToMainLayerByTag(5);  // no layer has this tag
  EXPECT_EQ(shown(), "c");
  control->jumpToMainLayerByTag(2);
  EXPECT_EQ(shown(), "main2");
  EXPECT_EQ(Node::alive(), before);
  control->popSubLayer();
  EXPECT_EQ(shown(), "main2");
}

TEST_F(Navigation, AJumpToTheCurrentTabClosesTheScreensOverIt) {
  control->jumpToMainLayerByTag(2);
  push("a", true);
  push("b", true);
  control->jumpToMainLayerByTag(2);
  EXPECT_EQ(shown(), "main2");
  // The jump also forgot the flagged screens that it closed. Otherwise this one would count as the
  // second and its closing would lead to tab 1.
  push("a", true);
  control->popSubLayer();
  EXPECT_EQ(shown(), "main2");
}

TEST_F(Navigation, ClosingASecondFlaggedScreenLeadsToTheHomeTab) {
  control->jumpToMainLayerByTag(2);
  push("a", true);
  push("b", true);
  // Closes a together with b and changes the tab from 2 to 1.
  control->popSubLayer();
  EXPECT_EQ(shown(), "main1");
  EXPECT_EQ(control->getCurTag(), 1);

  push("a", true);
  push("b");
  control->popSubLayer();
  EXPECT_EQ(shown(), "a");
  control->popSubLayer();
  EXPECT_EQ(shown(), "main1");
  push("a", true);
  control->popSubLayer();
  EXPECT_EQ(shown(), "main1");
}

TEST_F(Navigation, ALogoutDeletesAllScreens) {
  push("a");
  const int before = Node::alive();
  control->purgeSelf();
  EXPECT_EQ(Node::alive(), before) << "the call may come from one of them";
  runWaitingOnMain();
  parent->removeAll();  // what the old scene still shows
  // The three are main1, main2 and a. The parent itself lives on in the fixture.
  EXPECT_EQ(Node::alive(), before - 3);
  push("b");
  control->jumpToMainLayerByTag(1);
  EXPECT_EQ(shown(), "");
}

}  // namespace
