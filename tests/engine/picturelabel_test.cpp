/*
 * Measures labels that are built from pictures, without a display: a small font file and the
 * header of a picture are enough, since only sizes are checked.
 */
#include <gtest/gtest.h>
#include <unistd.h>

#include "engine/base/files.h"
#include "engine/draw/label.h"

namespace {

class PictureLabels : public ::testing::Test {
 protected:
  PictureLabels() {
    files::makeFolder(folder_);
    // An 8 x 4 picture: enough for its size, which is all that is read without a display.
    files::writePath(folder_ + "digits.png", std::string("\x89PNG\r\n\x1a\n\0\0\0\rIHDR\0\0\0\x08\0\0\0\x04", 24));
    // The advances are 6 for "1" (49) and 9 for "球" (29699), and the pair is drawn together by 2.
    files::writePath(folder_ + "test.fnt",
                     "info face=\"test\" size=10\ncommon lineHeight=12 base=9\npage id=0 file=\"digits.png\"\n"
                     "char id=49 x=0 y=0 width=4 height=4 xoffset=1 yoffset=2 xadvance=6 page=0\n"
                     "char id=29699 x=4 y=0 width=4 height=4 xoffset=0 yoffset=0 xadvance=9\n"
                     "kerning first=49 second=29699 amount=-2\n");
    files::addSearchPathFirst(folder_);
  }
  ~PictureLabels() override {
    files::setSearchPaths({});
    files::removeTree(folder_);
  }
  std::string folder_ = testing::TempDir() + "picturelabels-" + std::to_string(getpid()) + "/";
};

}  // namespace

TEST_F(PictureLabels, APictureFontIsMeasuredByItsAdvances) {
  auto label = make<BitmapLabel>("1球", "test.fnt");
  // 6 + 9 - 2 = 13 wide and one line of 12 high.
  EXPECT_EQ(label->size(), (Size{13, 12}));
  label->setText("1\n1?");  // a character that the font lacks is left out
  // Two lines make 24. The kerning does not reach across the line break.
  EXPECT_EQ(label->size(), (Size{6, 24}));
  label->setText("");
  EXPECT_EQ(label->width(), 0);
}

TEST_F(PictureLabels, AnAtlasLabelIsAsWideAsItsCells) {
  auto label = make<AtlasLabel>("12:", "digits.png", 4.0f, 4.0f, '0');
  // Three cells of 4, as ':' follows '9' in the strip.
  EXPECT_EQ(label->size(), (Size{12, 4}));
}
