/*
 * Checks two small controls on the stage: a check box that grows when tapped, and a label that
 * blinks while it belongs to a layer.
 */
#include "Control/SmallControls.h"
#include "tests/driver/game_test.h"

namespace {

TEST_F(GameTest, ATappedPictureCheckBoxGrowsTogetherWithItsContents) {
  auto* box = show(make<WidgetLayer>())->add(make<GmCheckBox>("4301_1t.png"), 300, 400);
  Node* mark = box->addSubChild(make<Node>(), box->size().middle() + Vec{10, 0}, 7);
  EXPECT_EQ(box->getSubChildByTag(7), mark);
  EXPECT_FLOAT_EQ(mark->toWorld({}).x, 310);
  tap(box);
  EXPECT_TRUE(box->getSelectedState());
  // The box grows by 1.2 around its middle at x = 300, so the distance of 10 becomes 12.
  EXPECT_FLOAT_EQ(mark->toWorld({}).x, 312);
}

TEST_F(GameTest, ATextBlinksOnceInOneAndAHalfSecondsWhileItIsOnStage) {
  auto* layer = show(make<Layer>());
  const Ref<BlinkLabel> label(layer->add(make<BlinkLabel>("now")));
  const auto changes = [&](float seconds) {
    int count = 0;
    for (float time = 0; time < seconds; time += 0.05f) {
      const bool before = label->isVisible();
      step(0.05f);
      count += label->isVisible() != before;
    }
    return count;
  };
  step(0.1f);
  // Two blinks in three seconds, each of which hides and shows the text, make four changes.
  EXPECT_EQ(changes(3), 4);
  label->remove();
  EXPECT_EQ(changes(3), 0);
  layer->add(label);
  step(0.1f);
  EXPECT_EQ(changes(3), 4);
}

}  // namespace
