/*
 * Draws small scenes into a GlFrame and reads back single pixels, the canvas's counts of draw
 * calls and quads, or the memory held for pictures. Pictures are made from plain colours, so a
 * misplaced pixel shows up as a wrong colour. frame.show() puts a node on the screen, and later
 * changes to nodes reach the pixels through frame.redraw(), so one belongs between a change and
 * its check. In the frame y grows upwards from the lower left corner, while the rows of a picture
 * start at the top. The label tests at the beginning of that group measure text without a frame.
 */
#include <SDL2/SDL_image.h>
#include <gtest/gtest.h>

#include "engine/draw/ink.h"
#include "engine/draw/label.h"
#include "engine/draw/sprite.h"
#include "engine/ui/editbox.h"
#include "tests/engine/glframe.h"

namespace {

// One colour with a frame of another, one pixel wide.
Pixels framedPixels(int width, int height, Color inner, Color border) {
  // Four bytes per pixel in the order red, green, blue, alpha, row by row.
  Pixels pixels{width, height, {}};
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x) {
      const Color c = x == 0 || y == 0 || x == width - 1 || y == height - 1 ? border : inner;
      pixels.bytes.insert(pixels.bytes.end(), {c.r, c.g, c.b, c.a});
    }
  return pixels;
}
Ref<Picture> framed(int width, int height, Color inner, Color border) {
  return pictures::fromPixels(framedPixels(width, height, inner, border));
}

}  // namespace

TEST(Draw, ASpriteShowsOnlyItsOwnPixelsUpToItsEdges) {
  GlFrame frame;
  auto root = make<Node>();
  for (int i = 0; i < 4; ++i) {
    auto sprite = make<Sprite>(framed(20, 20, i % 2 ? kRed : kBlue, i % 2 ? kRed : kBlue));
    // 20 pixels become 86, so the first sprite covers x from 57 to 143 and the checked range, 60
    // to 139, lies inside it. Red and blue take turns, so a pixel taken from a neighbour in the
    // shared texture would be noticed.
    sprite->setScale(4.3f);
    root->add(sprite, 100.0f + 150 * static_cast<float>(i), 100.5f);
  }
  frame.show(root);
  for (int i = 0; i < 4; ++i)
    for (int x = 60 + 150 * i; x < 140 + 150 * i; ++x) EXPECT_EQ(frame.at(x, 100), i % 2 ? kRed : kBlue) << x;
  // One call for four different pictures means that they share a texture.
  EXPECT_EQ(graphics::canvas().counts().drawCalls, 1);
}

// A marker without a length would hide the true size, 16384 x 16384, and the small size behind it would be read.
TEST(Draw, TheSizeOfAJpegIsReadOnlyIfItsMarkersAreValid) {
  // The lengths are given because the strings contain zero bytes, which would end a plain literal.
  const std::string start = "\xFF\xD8", small = std::string("\xFF\xC0\0\x11\x08\0\x10\0\x20", 9) + std::string(20, 0);
  // The block is exactly 0xFFC0 bytes long. If the marker FF 01 before it were taken to have a
  // length, its first two bytes, FF C0, would be read as that length, and the skip would end right
  // at `small`.
  const std::string huge = std::string("\xFF\xC0\0\x11\x08\x40\0\x40\0", 9) + std::string(0xFFC0 - 9, 0);
  int width = 0, height = 0;
  EXPECT_TRUE(pictures::readSize(start + small, width, height));
  // Width 32 and height 16 give 3216, so one number checks both and their order.
  EXPECT_EQ(width * 100 + height, 3216);
  EXPECT_FALSE(pictures::readSize(start + "\xFF\x01" + huge + small, width, height));
}

TEST(Draw, TheDecodersAreLoadedBeforeSeveralThreadsReadPictures) {
  const GlFrame frame;
  constexpr int kBoth = IMG_INIT_PNG | IMG_INIT_JPG;
  // IMG_Init(0) loads nothing and returns the decoders that are loaded, so creating the frame must
  // have loaded both.
  EXPECT_EQ(IMG_Init(0) & kBoth, kBoth);
}

TEST(Draw, TheFormatOfAPictureIsChosenByItsFirstBytes) {
  const std::string start("\xFF\xD8\xFF\xC0\0\x11\x08\0\x09\0\x09", 11);
  Pixels pixels;
  // The data begins like a JPEG but continues as an SVG. A decoder that searched for a format it
  // can read might accept the SVG.
  EXPECT_FALSE(pictures::decode(start + "<svg xmlns='http://www.w3.org/2000/svg' width='9' height='9'/>", pixels));

  SDL_Surface* photo = SDL_CreateRGBSurfaceWithFormat(0, 1024, 1820, 24, SDL_PIXELFORMAT_RGB24);
  SDL_FillRect(photo, nullptr, SDL_MapRGB(photo->format, 0, 200, 0));
  std::string file(1 << 20, '\0');
  // The 1 closes the memory stream after saving. The picture fills only the front of the buffer,
  // so decode() below also has to cope with the zeros that follow it.
  ASSERT_EQ(IMG_SaveJPG_RW(photo, SDL_RWFromMem(file.data(), static_cast<int>(file.size())), 1, 90), 0);
  SDL_FreeSurface(photo);
  ASSERT_TRUE(pictures::decode(file, pixels));
  EXPECT_EQ(pixels.height, 1820);
  // Byte 1 is the green of the first pixel. JPEG is lossy, hence the tolerance of 2.
  EXPECT_NEAR(pixels.bytes[1], 200, 2);
}

TEST(Draw, ATextWithAnInfiniteScaleDoesNoHarm) {
  GlFrame frame;
  for (const float scale : {1e30f, std::numeric_limits<float>::infinity(), std::numeric_limits<float>::quiet_NaN()}) {
    auto text = make<Label>("7", 20.0f);
    text->setOutline(kRed, 2);
    text->setScale(scale);
    frame.show(text);
    // One character with an outline may take two quads, one for each colour, whatever the scale
    // is.
    EXPECT_LE(graphics::canvas().counts().quads, 2) << scale;
  }
}

TEST(Draw, AClippedPictureIsCutAndNotSqueezed) {
  GlFrame frame;
  struct Window : Node {
    bool clips() const override { return true; }
  };
  auto window = make<Window>();
  window->setSize(50, 50);
  window->setPosition(100, 100);
  auto sprite = make<Sprite>(framed(100, 100, kRed, kBlue));
  sprite->setAnchor(0, 0);
  // The picture reaches from x = 70 to 170 while the window shows 100 to 149. Column 100 is
  // therefore column 30 of the picture, which is red; a squeezed picture would show its blue
  // border there.
  window->add(sprite, -30, 0);
  frame.show(window);
  EXPECT_EQ(frame.at(99, 120), kBlack);
  EXPECT_EQ(frame.at(100, 120), kRed);
  EXPECT_EQ(frame.at(120, 100), kBlue);  // the lower border
  EXPECT_EQ(frame.at(149, 149), kRed);
  EXPECT_EQ(frame.at(150, 120), kBlack);
  sprite->setRotation(45);
  frame.redraw();
  EXPECT_EQ(frame.at(110, 120), kRed);
  // The point lies 85 to the right of and 20 above the corner the picture turns around. That is
  // about 46 and 74 along its turned sides and inside its 100 x 100 pixels, so only the window can
  // keep it black.
  EXPECT_EQ(frame.at(155, 120), kBlack);
}

TEST(Draw, MixedPicturesShadesAndTextsNeedOneDrawCall) {
  GlFrame frame;
  auto root = make<Node>();
  const auto one = framed(30, 30, kRed, kRed), large = framed(640, 900, kBlue, kBlue);
  root->add(make<Sprite>(large), 320, 450);
  for (int i = 0; i < 20; ++i) {
    auto sprite = make<Sprite>(one);
    // Odd sprites are grey and even ones aren't, so the two ways of shading alternate within the
    // one draw call.
    sprite->setGrey(i % 2);
    root->add(sprite, 20.0f + 30 * static_cast<float>(i), 50);
    root->add(make<Label>("第" + std::to_string(i), 20), 20.0f + 30 * static_cast<float>(i), 100);
  }
  frame.show(root);
  // The sprite with i = 1 is the one at x = 50: 0.299 * 255 = 76.
  EXPECT_EQ(frame.at(50, 50), (Color{76, 76, 76}));  // 0.299 of red
  EXPECT_EQ(frame.at(20, 50), kRed);
  graphics::open(graphics::Device::Null);  // as on hardware, since drawing by the processor needs more calls
  frame.redraw();
  EXPECT_EQ(graphics::canvas().counts().drawCalls, 1);
}

TEST(Draw, PicturesBehindAnOpaqueOneAreNotDrawn) {
  GlFrame frame;
  auto root = make<Node>();
  for (int i = 0; i < 50; ++i) root->add(make<Sprite>(framed(30, 30, kRed, kRed)), 20.0f + static_cast<float>(i), 50);
  auto* cover = root->add(make<Sprite>(framed(640, 1000, kBlue, kBlue)), 320, 480);
  root->add(make<Sprite>(framed(30, 30, kRed, kRed)), 320, 480);
  frame.show(root);
  // The cover hides the 50 small pictures, so just the cover and the picture in front of it
  // remain.
  EXPECT_EQ(graphics::canvas().counts().quads, 2);
  EXPECT_EQ(frame.at(320, 480), kRed);
  EXPECT_EQ(frame.at(20, 50), kBlue);
  // A cover that lets light through hides nothing: 50 + 1 + 1 = 52 quads, and about half of the
  // red is visible at (20, 50).
  cover->setOpacity(128);
  frame.redraw();
  EXPECT_EQ(graphics::canvas().counts().quads, 52);
  EXPECT_GT(frame.at(20, 50).r, 100);
}

TEST(Draw, ManyPicturesShareFewTextures) {
  GlFrame frame;
  auto root = make<Node>();
  for (int i = 0; i < 1500; ++i)  // about 3 million pixels
    root->add(make<Sprite>(framed(20 + i % 50, 20 + i % 47, kRed, kRed)), static_cast<float>(i % 640), 100);
  frame.show(root);
  EXPECT_EQ(graphics::canvas().counts().drawCalls, 1);
  // About 3 million pixels of 4 bytes make 12 MB. The limit leaves room for gaps between the
  // pictures, but not for a second set beside the first.
  EXPECT_LT(pictures::bytesHeld(), 21u << 20);
  root->removeAll();
  // The redraw lets the canvas see that the pictures are gone before new ones arrive.
  frame.redraw();
  EXPECT_LT(pictures::bytesHeld(), 21u << 20);
  for (int i = 0; i < 1500; ++i)  // in the room of the removed ones
    root->add(make<Sprite>(framed(20 + i % 50, 20 + i % 47, kRed, kRed)), static_cast<float>(i % 640), 100);
  frame.redraw();
  EXPECT_LT(pictures::bytesHeld(), 21u << 20);
}

TEST(Draw, HiddenPicturesMakeRoomInMemoryForNewOnes) {
  GlFrame frame;
  auto root = make<Node>();
  root->add(make<Sprite>(framed(40, 40, kRed, kRed)), 20, 20);
  frame.show(root);
  const Pixels large = framedPixels(1024, 1024, kRed, kRed);  // 4 MB
  // 40 pages of 4 MB would be 160 MB, more than the limit of 128 MB, so hidden pages have to give
  // up their memory along the way.
  for (int screen = 0; screen < 40; ++screen) {
    Node* page = root->add(make<Sprite>(pictures::fromPixels(large)), 640, 700);
    frame.redraw();
    page->setVisible(false);
    ASSERT_LT(pictures::bytesHeld(), 128u << 20);
  }
  frame.redraw();
  // The small sprite stayed visible throughout and lies outside the pages, so it must still be
  // drawn after the others made room.
  EXPECT_GT(frame.at(20, 20).r, 200);
}

TEST(Draw, PicturesAndTextsAreDrawnAgainAfterTheContextWasLost) {
  GlFrame frame;
  auto root = make<Node>();
  root->add(make<Sprite>(framed(30, 30, kRed, kBlue)), 50, 50);
  root->add(make<Label>("球员 Level 3", 30), 200, 50);
  frame.show(root);
  const auto before = frame.bytes();
  // Textures of the old context are gone, so pictures and glyphs must be loaded again to give the
  // same bytes.
  renewContext();
  frame.redraw();
  EXPECT_EQ(frame.bytes(), before);
}

TEST(Draw, PartsAndFlipsOfAPictureShowTheRightPixels) {
  GlFrame frame;
  Pixels pixels{4, 2, {}};  // upper row: red, green, blue, white; lower row: black
  for (Color c : {kRed, colors::green, kBlue, colors::white, kBlack, kBlack, kBlack, kBlack})
    pixels.bytes.insert(pixels.bytes.end(), {c.r, c.g, c.b, c.a});
  const auto picture = pictures::fromPixels(pixels);
  struct Case {
    const char* what;
    Rect part;
    bool flipX, flipY;
    Color lowerLeft, upperRight;
  };
  // Parts are measured from the upper left corner of the picture. A part that starts at 3 and is 2
  // wide has one real column, white, and one without pixels, where the black background stays.
  // Starting at -1, the empty column comes first, and the flip moves it to the right.
  const Case cases[] = {
      {"whole", {0, 0, 4, 2}, false, false, kBlack, colors::white},
      {"flipped", {0, 0, 4, 2}, true, true, colors::white, kBlack},
      {"from the top", {1, 0, 2, 1}, false, false, colors::green, kBlue},
      {"beyond the right edge", {3, 0, 2, 1}, false, false, colors::white, kBlack},
      {"beyond the left edge, flipped", {-1, 0, 2, 1}, true, false, kRed, kBlack},
  };
  for (const Case& c : cases) {
    auto sprite = make<Sprite>(picture);
    sprite->setAnchor(0, 0);
    sprite->setPart(c.part);
    sprite->setFlip(c.flipX, c.flipY);
    sprite->setScale(20);
    frame.show(sprite);
    // At a scale of 20 the whole picture covers 80 x 40 pixels, so its upper right pixel is (79,
    // 39).
    const int right = static_cast<int>(c.part.width) * 20, top = static_cast<int>(c.part.height) * 20;
    EXPECT_EQ(frame.at(0, 0), c.lowerLeft) << c.what;
    EXPECT_EQ(frame.at(right - 1, top - 1), c.upperRight) << c.what;
  }
}

TEST(Draw, APictureOfOddSizeIsDrawnOnWholePixels) {
  GlFrame frame;
  frame.show(make<Sprite>(framed(11, 11, kRed, kRed)));
  // The sprite was passed on without keeping a reference, so it is fetched from the running scene.
  stage::running()->children().front()->setPosition(100, 100);
  frame.redraw();
  int red = 0;
  for (int x = 90; x < 110; ++x) red += frame.at(x, 100) == kRed;
  // Centred on 100, a width of 11 would run from 94.5 to 105.5 and leave a half-covered column at
  // both ends. It must be moved to whole pixels: 11 full columns, and no red value other than 0 or
  // 255.
  EXPECT_EQ(red, 11);
  for (int x = 90; x < 110; ++x) EXPECT_EQ(frame.at(x, 100).r % 255, 0);
}

TEST(Draw, AReducedPictureKeepsItsThinLines) {
  GlFrame frame;
  Pixels stripes{64, 64, {}};  // one white column in eight
  for (int i = 0; i < 64 * 64; ++i) stripes.bytes.insert(stripes.bytes.end(), {255, 255, 255, 255});
  // The width is a multiple of 8, so i % 8 picks whole columns. Three bytes are cleared and the
  // alpha stays at 255.
  for (int i = 0; i < 64 * 64; ++i)
    if (i % 8) std::fill_n(&stripes.bytes[static_cast<size_t>(i) * 4], 3, uint8_t{0});
  auto sprite = make<Sprite>(pictures::fromPixels(stripes));
  sprite->setAnchor(0, 0);
  sprite->setScale(0.125f);
  frame.show(sprite);
  // The mean of one white and seven black columns is 255 / 8, about 32. Reading single pixels
  // instead would give 0 or 255.
  for (int x = 0; x < 8; ++x) EXPECT_NEAR(frame.at(x, 4).r, 32, 1);
  sprite->setScale(1);  // all pixels are shown at full size
  frame.redraw();
  EXPECT_EQ(frame.at(8, 30), colors::white);
  EXPECT_EQ(frame.at(9, 30), kBlack);
}

TEST(Draw, AProgressBarGrowsFromItsSide) {
  GlFrame frame;
  auto sprite = make<Sprite>(framed(100, 10, kRed, kRed));
  auto bar = make<ProgressBar>(sprite);
  bar->setAnchor(0, 0);
  frame.show(bar);
  struct Case {
    Vec from, axes;
    int first, last;  // filled columns of the middle row
  };
  bar->setPercent(30);
  // 30 percent of 100 columns are 30: 0 to 29 from the left, 70 to 99 from the right, and 35 to 64
  // from the middle. The last case grows upwards and downwards, so the middle row is filled across
  // its full width.
  for (const Case& c : {Case{{0, .5f}, {1, 0}, 0, 29}, Case{{1, .5f}, {1, 0}, 70, 99}, Case{{.5f, .5f}, {1, 0}, 35, 64},
                        Case{{.5f, .5f}, {0, 1}, 0, 99}}) {
    bar->setGrowth(c.from, c.axes);
    frame.redraw();
    // Start values that no filled bar can give, so an empty row fails both checks.
    int first = 100, last = -1;
    for (int x = 0; x < 100; ++x)
      if (frame.at(x, 5) == kRed) first = std::min(first, x), last = x;
    EXPECT_EQ(first, c.first);
    EXPECT_EQ(last, c.last);
  }
  bar->setPercent(0);
  frame.redraw();
  EXPECT_EQ(frame.at(50, 5), kBlack);
}

TEST(Draw, AConcavePolygonIsFilledInsideItsOutlineOnly) {
  GlFrame frame;
  auto node = make<DrawNode>();
  node->polygon({{0, 0}, {100, 0}, {100, 100}, {50, 20}, {0, 100}}, kRed);
  frame.show(node);
  EXPECT_EQ(frame.at(50, 10), kRed);
  EXPECT_EQ(frame.at(5, 80), kRed);
  EXPECT_EQ(frame.at(95, 80), kRed);
  // This point lies in the notch between the two peaks. At x = 5 the left slope is still 92 high,
  // so (5, 80) above belongs to the shape.
  EXPECT_EQ(frame.at(50, 60), kBlack);
}

TEST(Label, ALabelIsMeasuredWithoutADisplay) {
  struct Case {
    const char* text;
    float size;
    Size box;
    int lines;
    float width;
  };
  // A Chinese character is as wide as the font size, so a width of 45 holds two at size 20, and
  // the label then reports the 45 of its box. "好球！好球！" would fit on three lines, but "！" may not
  // begin one, so a character moves down with it and four are needed. A word without a space is
  // broken inside.
  const Case cases[] = {
      {"", 20, {}, 0, 0},
      {"球员", 20, {}, 1, 40},
      {"球员名字", 20, {20, 0}, 4, 20},  // one character per line
      {"球员名字", 20, {45, 0}, 2, 45},
      {"一\n二", 20, {}, 2, 20},
      {"好球！好球！", 20, {45, 0}, 4, 45},  // no line begins with "！"
      {"go home", 20, {60, 0}, 2, 60},
      {"unbreakable", 20, {80, 0}, 2, 80},
      {"一二三", 0, {}, 0, 0},
  };
  for (const Case& c : cases) {
    Label label(c.text, c.size, c.box);
    EXPECT_EQ(label.lineCount(), c.lines) << c.text;
    EXPECT_EQ(label.width(), c.width) << c.text;
    EXPECT_EQ(label.height(), std::ceil(static_cast<float>(c.lines) * c.size * 1.2f)) << c.text;
  }
}

TEST(Label, AnEnlargedLabelIsAsSharpAsALargeOne) {
  GlFrame frame;
  // Red values of 0 and 255 both count as hard, but black adds 0 to the sum. A glyph enlarged from
  // a small image has wider soft edges and so a higher ratio.
  const auto edges = [&] {  // ratio of half-covered pixels to full ones
    int soft = 0, hard = 0;
    for (int y = 0; y < 300; ++y)
      for (int x = 0; x < 300; ++x) (frame.at(x, y).r % 255 ? soft : hard) += frame.at(x, y).r > 0;
    return static_cast<double>(soft) / hard;
  };
  auto label = make<Label>("中", 200);
  label->setAnchor(0, 0);
  frame.show(label);
  const double sharp = edges();
  auto enlarged = make<Label>("中", 20);
  enlarged->setAnchor(0, 0);
  enlarged->setScale(10);
  frame.show(enlarged);
  EXPECT_NEAR(edges(), sharp, sharp / 10);
}

TEST(Label, TheHostCanDrawALabelInAnotherColour) {
  GlFrame frame;
  const auto label = make<Label>("■", 100, kRed);
  label->setPosition(200, 200);
  font::setInk([](Color color) { return color == kRed ? kBlue : color; });
  frame.show(label);
  // The frame is already drawn, so clearing the ink doesn't change the pixel read next; it takes
  // effect with the redraw. The label's own colour stays red throughout.
  font::setInk(nullptr);
  EXPECT_EQ(frame.at(200, 200), kBlue);
  EXPECT_EQ(label->color(), kRed);
  frame.redraw();
  EXPECT_EQ(frame.at(200, 200), kRed);
}

TEST(EditBox, TheHostsHintColourIsUsedOnlyInBoxesWithBlackText) {
  // The first colour is that of typed text, the second the one expected for the red placeholder.
  for (const auto& [typed, drawn] : {std::pair{colors::black, kBlue}, std::pair{colors::white, kRed}}) {
    GlFrame frame;
    const auto box = make<EditBox>(Size{110, 120}, "");
    box->setPosition(200, 200);
    box->setFont(20, typed);
    box->setPlaceholder("■", 100, kRed);
    font::setHintInk([](Color) { return kBlue; });
    frame.show(box);
    font::setHintInk(nullptr);
    EXPECT_EQ(frame.at(200, 200), drawn);
  }
}

TEST(Label, ALabelIsDrawnOnWholePixels) {
  GlFrame frame(1280, 1920);
  auto label = make<Label>("一", 40);  // one horizontal stroke
  frame.show(label);
  label->setPosition(100.3f, 100.3f);
  frame.redraw();
  int dark = 0, half = 0;
  for (int y = 100; y < 300; ++y) {
    const Color c = frame.at(200, y);
    (c.r == 0 ? dark : c.r < 250 ? half : dark) += 1;
  }
  // A stroke on whole pixels may have a soft row at its upper and at its lower edge, but no more.
  EXPECT_LE(half, 2);
}
