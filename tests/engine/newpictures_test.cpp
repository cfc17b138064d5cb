/*
 * Checks when picture files are read and when their textures are loaded. The tests write
 * two-coloured pictures and sheet descriptions to the writable directory, draw them through
 * GlFrame, and compare pixels, log lines and the canvas counters. Files are overwritten or emptied
 * on purpose between steps, so the order of writing, loading and drawing matters.
 */
#include <gtest/gtest.h>

#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/text.h"
#include "engine/draw/armature.h"
#include "engine/draw/sprite.h"
#include "sample/painter/png.h"
#include "tests/engine/glframe.h"

namespace {

// A picture that is red on its left and blue on its right.
std::string twoColours(int width, int height) {
  // Four bytes a pixel, red, green, blue and alpha, which is why a line takes width * 4 bytes.
  std::vector<uint8_t> pixels;
  for (int i = 0; i < width * height; ++i) {
    const bool left = i % width < width / 2;
    for (const int part : {left ? 0 : 255, 0, left ? 255 : 0, 255}) pixels.push_back(static_cast<uint8_t>(part));
  }
  return painter::png(pixels.data(), width, height, width * 4);
}

std::string keep(const std::string& name, const std::string& bytes) {
  EXPECT_TRUE(files::writePath(files::writableDirectory() + name, bytes));
  return files::writableDirectory() + name;
}

}  // namespace

TEST(NewPictures, ANewFileReplacesThePictureOfTheSameName) {
  const std::string name = keep("renewed.png", twoColours(30, 20));
  EXPECT_EQ(pictures::load(name)->width(), 30);
  keep("renewed.png", twoColours(50, 20));
  // The new file is already there, but the name still leads to the old picture until
  // forgetFound().
  EXPECT_EQ(pictures::load(name)->width(), 30);
  files::forgetFound();
  EXPECT_EQ(pictures::load(name)->width(), 50);
}

TEST(NewPictures, AllPicturesOfASheetAreReadTogether) {
  GlFrame frame;
  constexpr int kPictures = 16, kSide = 20;
  std::string parts;
  // The pictures lie side by side in one strip of 320 x 20; picture 3 starts at x = 60.
  for (int i = 0; i < kPictures; ++i)
    parts += formatted("<key>run %d</key><string>%d 0 %d %d</string>", i, i * kSide, kSide, kSide);
  const std::string plist =
      keep("run.plist", "<plist><dict><key>frames</key><dict>" + parts + "</dict></dict></plist>");
  for (const float scale : {1.0f, 0.3f}) {  // the second with a smaller copy of each
    keep("run.png", twoColours(kPictures * kSide, kSide));
    pictures::addSheet(plist);
    std::vector<Ref<Picture>> pictures;
    for (int i = 0; i < kPictures; ++i) pictures.push_back(pictures::load(formatted("run %d", i)));
    auto runner = make<Sprite>(pictures[0]);
    runner->setScale(scale);
    runner->run(act::forEver(frameAnimations::of(pictures, 0.1f)));
    frame.show(runner);
    // All 16 are loaded in the first frame although one is visible. At 0.3 each also has its
    // smaller copy, which makes 32.
    EXPECT_EQ(graphics::canvas().counts().textureLoads, kPictures * (scale == 1 ? 1 : 2));
    // From here on a picture that was still missing could not be read from the file.
    keep("run.png", "");  // the file is not needed any more
    // 96 steps of 1/60 second are 1.6 seconds, one full round of 16 pictures at 0.1 each.
    for (int i = 0; i < kPictures * 6; ++i) {
      stage::step(1 / 60.0f);
      frame.redraw();
      ASSERT_EQ(graphics::canvas().counts().textureLoads, 0) << scale << " " << i;
    }
    pictures::removeSheet(plist);
  }
}

TEST(NewPictures, NewPicturesAreDrawnInTheirFirstFrame) {
  GlFrame frame;
  const std::string large = keep("large.png", twoColours(600, 20)), sheet = keep("sheet.png", twoColours(40, 20));
  const std::string plist = keep("sheet.plist", "<plist><dict><key>picture</key><string>" + sheet +
                                                    "</string><key>frames</key><dict><key>red part</key>"
                                                    "<string>0 0 20 20</string><key>blue part</key>"
                                                    "<string>20 0 20 20</string><key>beside</key>"
                                                    "<string>30 0 20 20</string></dict></dict></plist>");
  // 60 bytes keep the PNG signature and the header with the size, but cut off the pixel data.
  const std::string broken = keep("broken.png", twoColours(30, 20).substr(0, 60));
  pictures::addSheet(plist);
  const Ref<Picture> first = pictures::load(large);
  std::string said;
  static std::string* log;
  log = &said;
  setLogSink([](LogLevel, const std::string& line) { *log += line; });
  auto root = make<Node>();
  const auto show = [&](const Ref<Picture>& picture, float y) {
    auto* sprite = root->add(make<Sprite>(picture), 0, y);
    sprite->setAnchor(0, 0);
  };
  show(first, 0);
  show(first, 30);
  show(pictures::load("red part"), 60);
  show(pictures::load("blue part"), 90);
  // This part reaches from x = 30 to 50 in a sheet 40 wide, so it counts as broken.
  show(pictures::load("beside"), 120);
  show(pictures::load(broken), 150);
  frame.show(root);
  // The sink writes to a local string and must be gone before that string is.
  setLogSink({});
  pictures::removeSheet(plist);

  for (const int y : {10, 40}) {
    EXPECT_EQ(frame.at(10, y), kRed);
    EXPECT_EQ(frame.at(590, y), kBlue);
  }
  EXPECT_EQ(frame.at(10, 70), kRed);
  EXPECT_EQ(frame.at(10, 100), kBlue);
  EXPECT_EQ(frame.at(10, 130), kBlack);
  EXPECT_EQ(frame.at(10, 160), kBlack);
  EXPECT_NE(said.find("broken picture: beside"), said.npos) << said;
  EXPECT_NE(said.find("broken picture: " + broken), said.npos) << said;
  EXPECT_EQ(graphics::canvas().counts().drawCalls, 1);
  // The large picture once, though two sprites show it, and the two good parts. The broken ones
  // load nothing.
  EXPECT_EQ(graphics::canvas().counts().textureLoads, 3);
  frame.redraw();
  EXPECT_EQ(graphics::canvas().counts().textureLoads, 0);
}
