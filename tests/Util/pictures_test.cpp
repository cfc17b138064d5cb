/*
 * Checks how marked-up text becomes coloured labels, what size a parsed text reports, and which
 * points of a picture count as touched. The text tests compare the child labels and the user
 * object of the returned view; the touch test writes a small picture to disk and passes its path.
 */
#include <gtest/gtest.h>

#include "Util/Helpers/RichStringParser.h"
#include "Util/Helpers/Util.h"
#include "engine/base/files.h"
#include "engine/scene/layer.h"

namespace {

struct Part {
  std::string text;
  Color color;
  bool operator==(const Part&) const = default;
};
// Only the red channel is printed in a failure message, although the comparison uses the whole
// colour.
std::ostream& operator<<(std::ostream& out, const Part& part) { return out << part.text << " " << int(part.color.r); }

std::vector<Part> parts(const std::string& text, bool swapped = false) {
  const auto view = RichStringParser::parseRichString(text, {}, swapped, true);
  view->size();
  std::vector<Part> all;
  for (const auto& child : view->children()) all.push_back({as<Label>(child.get())->text(), child->color()});
  return all;
}

TEST(RichTexts, RichTextTakesItsColourFromTheElementBefore) {
  const Color red{252, 72, 71}, blue{90, 245, 222}, white, green{0, 255, 0};
  const std::string duel = "<row><player1>A</player1> vs <player2>B</player2></row>";
  EXPECT_EQ(parts(duel), (std::vector<Part>{{"A", red}, {" vs ", red}, {"B", blue}}));
  EXPECT_EQ(parts(duel, true), (std::vector<Part>{{"A", blue}, {" vs ", blue}, {"B", red}}));
  // An element without a colour of its own, such as other, goes back to white instead of keeping
  // the green before it.
  EXPECT_EQ(parts("<row a=\"1\">x<c2>绿</c2><other>y</other></row>"),
            (std::vector<Part>{{"x", white}, {"绿", green}, {"y", white}}));
  // After escape, tags and entities in the data come out as plain characters: even &lt; stays four
  // characters long.
  EXPECT_EQ(parts("<t>" + RichStringParser::escape("<c2> & \"1\" &lt;") + "</t>"),
            (std::vector<Part>{{"<c2> & \"1\" &lt;", white}}));
  EXPECT_EQ(parts("<t>a & b < c</t><c2>d</c2>"), (std::vector<Part>{{"a & b < c", white}, {"d", green}}));
  EXPECT_EQ(parts("<t>a&#38;b</t><c2><![CDATA[<x>]]></c2>"), (std::vector<Part>{{"a&b", white}, {"<x>", green}}));
  EXPECT_EQ(parts("<t>a</t><c2>d"), (std::vector<Part>{{"ad", white}})) << "broken, but readable";
  EXPECT_TRUE(parts("").empty());
  EXPECT_TRUE(parts("<").size() == 1 && parts("</").empty());
}

TEST(RichTexts, RichTextReportsItsSize) {
  const std::string text = "<t>一二三四五六七八九十</t>";
  const auto wide = RichStringParser::parseRichString2(text, {}, false, true);
  const float width = as<Box<float>>(wide->userObject())->value;
  EXPECT_NEAR(width, wide->width(), 1);
  // Just over half the width forces a line break, so this view must be clearly higher than the
  // one-line view.
  const auto narrow = RichStringParser::parseRichString3(text, {width / 2 + 5, 0}, false, false);
  EXPECT_GT(as<Box<float>>(narrow->userObject())->value, 30);
  EXPECT_GT(narrow->height(), wide->height() + 10);
}

TEST(PictureTouch, ATouchHitsOnlyVisiblePartsOfAPicture) {
  // 2 x 2 pixels: empty, red / faint, black
  constexpr unsigned char kPng[] = {
      0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a, 0x00, 0x00, 0x00, 0x0d, 0x49, 0x48, 0x44, 0x52, 0x00, 0x00, 0x00,
      0x02, 0x00, 0x00, 0x00, 0x02, 0x08, 0x06, 0x00, 0x00, 0x00, 0x72, 0xb6, 0x0d, 0x24, 0x00, 0x00, 0x00, 0x12, 0x49,
      0x44, 0x41, 0x54, 0x78, 0xda, 0x63, 0x60, 0x00, 0x82, 0xff, 0x20, 0x04, 0x24, 0x44, 0x40, 0x6c, 0x00, 0x20, 0x56,
      0x04, 0x11, 0x75, 0xe0, 0x05, 0x69, 0x00, 0x00, 0x00, 0x00, 0x49, 0x45, 0x4e, 0x44, 0xae, 0x42, 0x60, 0x82};
  const std::string name = "touch.png", path = files::writableDirectory() + name;
  // The size must be passed, because the bytes contain zeros and a string built from the pointer
  // alone would end at the first.
  files::writePath(path, std::string(reinterpret_cast<const char*>(kPng), sizeof kPng));
  auto view = make<Layer>();
  view->setSize(2, 2);
  // At one unit for each pixel, y runs upwards: the first row of the picture lies at 1.5. The
  // faint pixel misses just like the empty one, and so does a point outside.
  const struct {
    Vec at;
    bool hit;
  } cases[] = {
      {{0.5f, 1.5f}, false}, {{1.5f, 1.5f}, true}, {{0.5f, 0.5f}, false}, {{1.5f, 0.5f}, true}, {{5, 1}, false}};
  for (auto& c : cases) EXPECT_EQ(Util::alphaTouchCheck(*view, c.at, path), c.hit) << c.at.x << " " << c.at.y;
  // Without a readable picture the touch counts, even at the point that missed before.
  EXPECT_TRUE(Util::alphaTouchCheck(*view, {0.5f, 1.5f}, "missing.png"));
}

}  // namespace
