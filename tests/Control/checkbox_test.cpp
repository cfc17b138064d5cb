#include "Control/SmallControls.h"
#include "tests/driver/game_test.h"

namespace {

TEST_F(GameTest, ThePictureCheckBoxGrowsWithWhatItHolds) {
  auto* box = show(make<WidgetLayer>())->add(make<GmCheckBox>("4301_1t.png"), 300, 400);
  Node* mark = box->addSubChild(make<Node>(), box->size().middle() + Vec{10, 0}, 7);
  EXPECT_EQ(box->getSubChildByTag(7), mark);
  EXPECT_FLOAT_EQ(mark->toWorld({}).x, 310);
  tap(box);
  EXPECT_TRUE(box->getSelectedState());
  EXPECT_FLOAT_EQ(mark->toWorld({}).x, 312);
}

}  // namespace
