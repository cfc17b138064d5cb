/*
 * Draws plain rectangles through masks and into pictures and compares single pixels or the number
 * of covered ones. Masks are checked on a rendered frame, while a drawn picture is read back
 * directly and therefore also works on the Null device. The expected numbers follow from the areas
 * of the rectangles.
 */
#include "engine/draw/special.h"

#include <gtest/gtest.h>

#include "tests/engine/glframe.h"

namespace {

Ref<DrawNode> rectangle(const Rect& area, Color color) {
  auto node = make<DrawNode>();
  node->rectangle(area, color);
  return node;
}
// Looks at the fourth byte of each pixel, its alpha. Faintly covered pixels count like solid ones.
int covered(const Pixels& pixels) {
  int count = 0;
  for (size_t i = 3; i < pixels.bytes.size(); i += 4) count += pixels.bytes[i] > 0;
  return count;
}

}  // namespace

TEST(Special, AMaskCutsToItsShapeWhateverItsColour) {
  GlFrame frame;
  for (const bool inverted : {false, true}) {
    // The mask's rectangle has no colour, so the result can come only from its shape. Moved by
    // 100, it covers x from 110 to 130, which puts 115 inside and 105 outside.
    auto mask = make<MaskNode>(rectangle({10, 10, 20, 20}, kNothing), inverted);
    mask->setPosition(100, 0);
    mask->add(rectangle({0, 0, 50, 50}, kRed));
    auto root = make<Node>();
    root->add(mask);
    root->add(rectangle({0, 100, 10, 10}, kRed));  // what comes later is not masked
    frame.show(root);
    EXPECT_EQ(frame.at(115, 15), inverted ? kBlack : kRed);
    EXPECT_EQ(frame.at(105, 15), inverted ? kRed : kBlack);
    EXPECT_EQ(frame.at(5, 105), kRed);
  }
}

TEST(Special, AMaskInsideAnotherOneCutsFurther) {
  GlFrame frame;
  for (const bool inverted : {false, true}) {
    // The two masks share x from 20 to 40. Inverting the inner one leaves 0 to 20 instead, and 50
    // stays black both times because the outer mask ends at 40.
    auto outer = make<MaskNode>(rectangle({0, 0, 40, 40}, kRed));
    auto inner = make<MaskNode>(rectangle({20, 0, 40, 40}, kRed), inverted);
    outer->add(inner);
    inner->add(rectangle({0, 0, 100, 100}, kRed));
    frame.show(outer);
    EXPECT_EQ(frame.at(10, 10), inverted ? kRed : kBlack);
    EXPECT_EQ(frame.at(30, 10), inverted ? kBlack : kRed);
    EXPECT_EQ(frame.at(50, 10), kBlack);
  }
}

TEST(Special, ADrawnPictureCanBePaintedAndErased) {
  for (const bool hardware : {true, false}) {
    GlFrame frame;
    if (!hardware) graphics::open(graphics::Device::Null);
    auto card = make<DrawnPicture>(100, 50);
    EXPECT_EQ(covered(card->read()), 0);
    auto cover = rectangle({0, 0, 60, 50}, kRed);
    card->paint(*cover);
    EXPECT_EQ(covered(card->read()), 3000);
    auto finger = rectangle({0, 0, 10, 10}, kNothing);
    finger->setPosition(0, 40);  // the upper left corner
    card->erase(*finger);
    const Pixels left = card->read();
    EXPECT_EQ(covered(left), 2900);
    // Positions count from the bottom but the bytes begin with the top row, so the erased corner
    // is the first pixel.
    EXPECT_EQ(left.bytes[3], 0);
    EXPECT_EQ(left.bytes[10 * 4 + 3], 255);
    if (!hardware) continue;

    card->setAnchor(0, 0);
    frame.show(card);
    EXPECT_EQ(frame.at(5, 45), kBlack);
    EXPECT_EQ(frame.at(5, 35), kRed);
    // The painting exists only in graphics memory, so it must be saved before the context is
    // replaced.
    graphics::keepDrawn();
    renewContext();
    EXPECT_EQ(covered(card->read()), 2900);
    frame.redraw();
    EXPECT_EQ(frame.at(5, 45), kBlack);
    EXPECT_EQ(frame.at(5, 35), kRed);
    card->clear();
    EXPECT_EQ(covered(card->read()), 0);
  }
}

TEST(Special, ADrawnPictureVanishesTileByTile) {
  graphics::open(graphics::Device::Null);
  auto card = make<DrawnPicture>(100, 100);
  card->clear(kRed);
  const auto off = turnOffTiles(0.5f, 50, 50);
  off->start(*card);
  for (const int percent : {0, 25, 50, 100}) {
    // update() takes the share of the effect that is done, not seconds. Each percent removes 100
    // of the 10000 pixels, so 25 percent leaves 7500, whichever tiles go first.
    off->update(static_cast<float>(percent) / 100);
    EXPECT_EQ(covered(card->read()), 10000 - 100 * percent);
  }
}
