/*
 * Compares what the painter draws with what its table promises, and checks the files that
 * PaintedPictures makes from the drawings. Free functions of painter are tested directly: find
 * gives the listed size, svg the drawing, render the bytes. PaintedPictures works on a folder,
 * where make returns the path of a painted file or an empty text. Two helpers measure the results
 * independently of the painter: librsvg reads a drawing's size, and the head of a PNG file gives
 * that of a painted picture.
 */
#include "sample/painter/painter.h"

#include <gtest/gtest.h>
#include <librsvg/rsvg.h>
#include <unistd.h>

#include <filesystem>
#include <map>

#include "engine/base/text.h"
#include "sample/painter/picture.h"
#include "sample/painter/pictures.h"

namespace {

// A size of 0 by 0 doubles as the sign that nothing could be measured, so tests compare with
// Size{} to detect a failure.
struct Size {
  int width = 0, height = 0;
  bool operator==(const Size&) const = default;
};

// Data that librsvg cannot parse gives the empty Size. Fractions of a pixel are cut off by the
// casts, so 52.9 would count as 52.
Size drawnSize(const std::string& drawing) {
  RsvgHandle* handle =
      rsvg_handle_new_from_data(reinterpret_cast<const guint8*>(drawing.data()), drawing.size(), nullptr);
  if (!handle) return {};
  double width = 0, height = 0;
  rsvg_handle_get_intrinsic_size_in_pixels(handle, &width, &height);
  g_object_unref(handle);
  return {static_cast<int>(width), static_cast<int>(height)};
}

// From the head of a PNG file.
Size storedSize(const std::string& png) {
  // Reads four bytes, highest first: 0, 0, 0, 120 give 120. Without the cast to unsigned char, a
  // byte from 0x80 up could be negative and set all the higher bits.
  const auto number = [&](size_t at) {
    int value = 0;
    for (size_t i = 0; i < 4; ++i) value = value << 8 | static_cast<unsigned char>(png[at + i]);
    return value;
  };
  // The length is tested first, because the two numbers take up bytes 16 to 23. PNG puts its
  // header chunk first, with the width at 16 and the height at 20.
  return png.size() > 24 && png.starts_with("\x89PNG") ? Size{number(16), number(20)} : Size{};
}

class PainterTest : public testing::Test {
 protected:
  PainterTest() { std::filesystem::remove_all(folder_); }
  ~PainterTest() override { std::filesystem::remove_all(folder_); }
  // An empty text stands for a file that cannot be read, which includes a name for which make
  // returned no path.
  std::string bytes(PaintedPictures& pictures, std::string_view name) {
    return files::readPath(pictures.make(name)).value_or("");
  }
  // The process id keeps test programs that run at the same time out of each other's folder. The
  // constructor also clears it, in case an earlier process with the same id left files behind.
  const std::string folder_ = testing::TempDir() + "painter-test-" + std::to_string(getpid());
};

TEST_F(PainterTest, EveryPictureOfTheTableIsDrawnAtItsSize) {
  const auto names = painter::names();
  // Without this, an empty table would pass, since the loop below would have nothing to check.
  EXPECT_GT(names.size(), 900u);
  for (const std::string& name : names) {
    // A listed name can be a pattern. Each %s becomes %d so that numbers fit every placeholder:
    // "a%s_%d.png" turns into "a3_2.png".
    const std::string example = formatted(replaceAll(name, "%s", "%d"), 3, 2);
    const auto picture = painter::find(example);
    if (!picture) continue;  // the table says that there is none
    EXPECT_EQ(drawnSize(painter::svg(example)), (Size{picture->width, picture->height})) << example;
    EXPECT_TRUE(picture->width > 0 && picture->height > 0) << example;
  }
}

TEST_F(PainterTest, APictureIsPaintedOnceAndAlwaysTheSame) {
  PaintedPictures pictures(folder_);
  ASSERT_TRUE(pictures.has("lingqu001_1t.png"));
  const std::string path = pictures.make("lingqu001_1t.png");
  const std::string first = files::readPath(path).value_or("");
  EXPECT_EQ(storedSize(first), (Size{120, 52}));
  // An unchanged time of writing shows that the second make found the file and left it alone.
  const auto painted = std::filesystem::last_write_time(path);
  EXPECT_EQ(pictures.make("lingqu001_1t.png"), path);
  EXPECT_EQ(std::filesystem::last_write_time(path), painted);
  // With the folder gone, the second object has to paint anew, so equal bytes prove that painting
  // itself is repeatable.
  std::filesystem::remove_all(folder_);
  PaintedPictures again(folder_);
  EXPECT_EQ(bytes(again, "lingqu001_1t.png"), first);
}

TEST_F(PainterTest, EachCountryHasItsOwnFlag) {
  std::map<std::string, int> owners;
  for (int icon = 30001; icon <= 30050; ++icon) {
    if ((icon > 30030 && icon < 30037) || icon == 30039 || icon == 30040) continue;  // of no country
    // The drawing is the key, so emplace fails for a flag that was seen before, and known then
    // points to the icon that had it first.
    const auto [known, isNew] = owners.emplace(painter::svg(formatted("%d.png", icon)), icon);
    EXPECT_TRUE(isNew) << icon << " looks like " << known->second;
  }
}

TEST_F(PainterTest, APictureThatNoTableListsIsPaintedToo) {
  for (const char* name : {"sd_title_bg.png", "some_btn_1t.png", "10877ds.png", "bkg022.jpg", "kf_sid_bkg.9.png",
                           "formation_4231_1t.png", "f1111111111_1t.png"})
    EXPECT_NE(drawnSize(painter::svg(name)), Size{}) << name;
}

TEST_F(PainterTest, ADrawingWithoutWidthOrHeightGivesNoPicture) {
  for (const char* size : {"width='0' height='9'", "width='9' height='0'"})
    EXPECT_EQ(painter::render(formatted("<svg xmlns='http://www.w3.org/2000/svg' %s/>", size), "x.png"), "") << size;
}

TEST_F(PainterTest, InvalidNamesGetNoPicture) {
  PaintedPictures pictures(folder_);
  // The length 7 is passed because a text made from the literal alone would end at its zero byte.
  for (const std::string& name :
       {std::string(), std::string(".png"), std::string("../../x.png"), std::string("/etc/passwd.png"),
        std::string("a\nb.png"), std::string("a\0b.png", 7), std::string(10000, 'x') + ".png", std::string("x.json"),
        std::string("../x.fnt"), std::string("x.png"), std::string("%s%s%n.png")}) {
    EXPECT_FALSE(pictures.has(name)) << name.substr(0, 40);
    EXPECT_EQ(pictures.make(name), "") << name.substr(0, 40);
  }
}

TEST_F(PainterTest, StatesOfAPictureShowTheSameThing) {
  for (const char* name : {"unknown_entry_%dt.png", "unknown%dt.png"})
    EXPECT_EQ(painter::find(formatted(name, 1))->number, painter::find(formatted(name, 2))->number);
  EXPECT_EQ(painter::find("10123b.png")->number, painter::find("10123s.png")->number) << "card and head of a player";
}

TEST_F(PainterTest, AFontFileNamesThePictureOfItsCharacters) {
  PaintedPictures pictures(folder_);
  ASSERT_TRUE(pictures.has("txt_grade.fnt"));
  const std::string font = bytes(pictures, "txt_grade.fnt");
  EXPECT_NE(font.find("file=\"txt_grade.fnt.png\""), std::string::npos);
  EXPECT_NE(font.find("char id=43 "), std::string::npos) << "+";
  // The font's text must state the true size of its page. The space at the end of the pattern
  // keeps a height of 12 from matching 128.
  const Size page = storedSize(bytes(pictures, "txt_grade.fnt.png"));
  EXPECT_NE(font.find(formatted("scaleW=%d scaleH=%d ", page.width, page.height)), std::string::npos);
}

}  // namespace
