/*
 * Opens stages of several display sizes and checks how Display converts between pixels and stage
 * points. A Floor in the scene counts the presses that reach it, so presses just outside and just
 * inside the picture's edges show where touches begin to count.
 */
#include "host/common/display.h"

#include <gtest/gtest.h>

#include "engine/scene/stage.h"

namespace {

struct Floor : Node {
  int pressed = 0;
  Floor() { takeTouches(0, true); }
  // The count is above zero after the increment, so each touch is also accepted.
  bool touchBegan(const Touch&) override { return ++pressed; }
};

TEST(Display, AWideDisplayHasEmptySidesAndShowsTheWholeStage) {
  const struct {
    int width, height;
    float points, left;  // height of the stage; width of each empty side, in pixels
  } cases[] = {
      {640, 1386, 1386, 0}, {1080, 2340, 1387, 0}, {1440, 3200, 1423, 0}, {640, 960, 960, 0},
      {768, 1024, 960, 42}, {640, 768, 960, 64},   {768, 960, 960, 64},   {2200, 2480, 960, 273},
  };
  // For 768x1024, 1024 / 960 gives 1.067 pixels to a point, so 640 points take 682.67 pixels and
  // 42.67 remain on each side, listed as 42.
  for (const auto& [width, height, points, left] : cases) {
    SCOPED_TRACE(testing::Message() << width << "x" << height);
    stage::open(width, height);
    auto scene = make<Scene>();
    auto* floor = scene->add(make<Floor>());
    stage::run(scene);
    stage::step(0);
    EXPECT_EQ(stage::window(), (Size{640, points}));
    const Display display{.width = width, .height = height};
    const float wide = static_cast<float>(width), high = static_cast<float>(height);
    const Rect all = display.toPixels({0, 0, 640, points});
    EXPECT_NEAR(all.x, left, 0.01f);
    EXPECT_NEAR(all.x * 2 + all.width, wide, 1.01f);
    EXPECT_NEAR(all.height, high, stage::scale());

    for (const float x : {left - 1, wide - left + 1}) display.press({x, high / 2});
    EXPECT_EQ(floor->pressed, 0);
    for (const float x : {left + 1, wide - left - 2}) display.press({x, high / 2});
    EXPECT_EQ(floor->pressed, 2);
    EXPECT_NEAR(touches::place().x, 640, 3 / stage::scale());
    EXPECT_NEAR(touches::place().y, points / 2, 1);

    display.placeStage();  // in the same place
    EXPECT_NEAR(display.toPixels({0, 0, 640, points}).x, left, 0.01f);
    stage::close();
  }
  // The loop has closed its last stage, so one is opened again before the test ends.
  stage::open(640, 960);
}

}  // namespace
