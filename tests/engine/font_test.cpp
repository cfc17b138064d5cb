/*
 * Checks how fonts are chosen for characters, by drawing labels and looking at colours, widths and
 * ink, and by measuring text with a chosen list of font files. The drawing tests use the fonts
 * already found by this process. The last two need a process that has loaded none, so they run as
 * death tests that start the program again and report through the exit code.
 */
#include <gtest/gtest.h>

#include <cstdlib>
#include <fstream>
#include <sstream>

#include "engine/draw/fontfile.h"
#include "engine/draw/label.h"
#include "engine/ui/richtext.h"
#include "tests/engine/glframe.h"

namespace {

enum Seen { Nothing, Ink, Colours };

// Texts are drawn in red, so green above 60 can only come from a glyph with colours of its own,
// and the search ends there. Red alone is ordinary ink.
Seen seen(const GlFrame& frame) {
  Seen seen = Nothing;
  for (int y = 0; y < 200; ++y)
    for (int x = 0; x < 640; ++x)
      if (const Color c = frame.at(x, y); c.g > 60)
        return Colours;
      else if (c.r > 0)
        seen = Ink;
  return seen;
}

}  // namespace

TEST(Font, ACharacterUsesAFontThatHasItOrIsLeftOut) {
  const struct {
    const char* text;
    Seen seen;
    float width;  // 0: checked only if nothing is drawn
  } cases[] = {
      {"中", Ink, 100},
      {"ไ", Ink, 0},
      {"ع", Ink, 0},
      {"ש", Ink, 0},
      {"अ", Ink, 0},
      {"😀", Colours, 100},
      {"⚽", Colours, 100},
      {"☀", Ink, 100},
      {"☀\uFE0F", Colours, 100},
      {"👍🏽", Colours, 100},
      {"👨\u200D👩\u200D👧", Colours, 300},
      {"🤷\u200D♂\uFE0F", Colours, 100},
      {"1\uFE0F\u20E3", Ink, 0},
      {"\u200D\uFE0F🏽\u2060", Nothing, 0},
      {"\U0010FFF0\u0378", Nothing, 0},
  };
  GlFrame frame;
  for (const auto& c : cases) {
    const auto label = make<Label>(c.text, 100, kRed);
    label->setAnchor(0, 0);
    label->setOutline(kRed, 2);
    frame.show(label);
    EXPECT_EQ(seen(frame), c.seen) << c.text;
    // Widths of 0 in the table depend on the font and are skipped, unless nothing is drawn: then
    // the label must really be 0 wide. The joined family is drawn as three emoji, hence 300.
    if (c.width > 0 || c.seen == Nothing) EXPECT_EQ(label->width(), c.width) << c.text;
    const auto rich = make<RichTextView>();
    rich->addText(c.text, kRed, 100);
    // Rich text must choose the same glyphs as a label, so both have the same width up to
    // rounding.
    EXPECT_NEAR(rich->widestRow(), label->width(), 1) << c.text;
  }
}

TEST(Font, AVowelAboveItsConsonantIsDrawnWithoutExtraWidth) {
  GlFrame frame;
  const auto ink = [&](const char* text) {
    const auto label = make<Label>(text, 100, kRed);
    label->setAnchor(0, 0);
    frame.show(label);
    int count = 0;
    for (int y = 0; y < 200; ++y)
      for (int x = 0; x < 200; ++x) count += frame.at(x, y).r > 0;
    return std::pair(label->width(), count);
  };
  const auto [width, bare] = ink("ก");
  const auto [same, full] = ink("กี");
  EXPECT_EQ(same, width);
  // The vowel adds ink but no width. The margin of 50 pixels keeps slight differences in the edges
  // from passing as a vowel.
  EXPECT_GT(full, bare + 50);
}

TEST(Font, AnEmojiFadesAndTurnsGreyWithItsText) {
  GlFrame frame;
  const auto label = make<Label>("🟥", 100, kBlue);
  label->setPosition(200, 200);
  frame.show(label);
  const Color full = frame.at(200, 200);
  // The label is blue, so strong red shows that the emoji keeps its own colour.
  EXPECT_GT(full.r, 180);
  label->setOpacity(128);
  frame.redraw();
  // On black, an opacity of 128 leaves about half of the red. Grey is tested after that, with the
  // opacity still in place.
  EXPECT_NEAR(frame.at(200, 200).r, full.r / 2, 2);
  label->setGrey(true);
  frame.redraw();
  EXPECT_EQ(frame.at(200, 200).r, frame.at(200, 200).g);
}

TEST(Font, ARareChineseCharacterLoadsNoFurtherFont) {
  if (std::getenv("EMULATED")) GTEST_SKIP() << "the test starts this program again, which an emulator can't";
  // Starts a new process, since a font loaded by an earlier test would still be in the list of
  // mapped files.
  GTEST_FLAG_SET(death_test_style, "threadsafe");
  const auto start = [] {
    font::setFinder([] {
      return std::vector<font::File>{{"/usr/share/fonts/opentype/noto/NotoSansCJK-Regular.ttc", 2},
                                     {"/usr/share/fonts/truetype/freefont/FreeSerif.ttf"}};
    });
    measureText("\U00020BB7", 20);
    std::ostringstream inMemory;
    // Linux lists the files mapped into the process here, so the name of the second font appears
    // if it was mapped. Exit code 0 means that it wasn't.
    inMemory << std::ifstream("/proc/self/maps").rdbuf();
    std::exit(inMemory.str().find("FreeSerif") == std::string::npos ? 0 : 1);
  };
  EXPECT_EXIT(start(), testing::ExitedWithCode(0), "");
}

TEST(Font, TextsAreShownIfTheFirstFontIsMissing) {
  if (std::getenv("EMULATED")) GTEST_SKIP() << "the test starts this program again, which an emulator can't";
  GTEST_FLAG_SET(death_test_style, "threadsafe");  // a new process, which has measured no text yet
  const auto start = [] {
    font::setFinder([] {
      return std::vector<font::File>{{"/none.ttf"}, {"/usr/share/fonts/opentype/noto/NotoSansCJK-Regular.ttc", 2}};
    });
    // Two characters of size 20 are 40 wide if the second font was used. The missing file must be
    // passed over without an error.
    std::exit(measureText("中文", 20).width == 40 ? 0 : 1);
  };
  EXPECT_EXIT(start(), testing::ExitedWithCode(0), "");
}
