/*
 * Makes bitmap fonts on demand: a description in the text format of BMFont and the page with the
 * drawn characters, as SVG. isFont and isFontPage recognise the two kinds of file name, and
 * fontText and fontPage produce the contents. Both find the Face by the name's stem and call
 * layOut, which collects the characters and gives each a cell. Nothing is kept between the calls,
 * so the two results fit together only because the layout comes out the same each time.
 */
#include "sample/painter/families/fonts.h"

#include <cairo.h>
#include <json/json.h>

#include <algorithm>
#include <cmath>
#include <set>

#include "engine/base/propertylist.h"
#include "engine/base/text.h"
#include "sample/painter/drawing/palette.h"
#include "sample/painter/families/digits.h"

namespace painter {
namespace {

// An entry needs a name, a size and texts; the rest has defaults. Empty texts also decide how a
// font is measured and drawn, with the digits of digits.h instead of a text font.
struct Face {
  std::string_view name;
  double size;             // of the characters, in points
  std::string_view texts;  // text tables whose characters the font contains; "": digits only
  Tone fill = {kWhite, 0xD3EEFA};
  Colour outline = kDusk;
  double sink = 0;  // how far the characters are below the middle of the line
};
constexpr Tone kGold{0xFFE48C, 0xF5AE2B}, kGreen{0xD6FFC4, 0x8CFF6B};
constexpr Face kFaces[] = {{"title_font", 34, "title.xml stadium.xml achieve.xml"},
                           {"btn_font", 30, "button.xml title.xml", {kWhite, kWhite}, 0x2A2420},
                           {"btn_title", 30, "button.xml", {kWhite, kWhite}, 0x2A2420},
                           {"saodang", 24, "popup.xml", {kWhite, kWhite}, 0x2A2420},
                           // Lower, since the game puts it higher than the name before it.
                           {"txt_grade", 26, "", kGreen, kDusk, 6},
                           {"numbercard01", 28, ""},
                           {"numbercard02", 16, "", kGreen},
                           {"numbercard03", 36, "", kGreen},
                           {"numbercard04", 64, ""},
                           {"progress_fnt", 18, "", kGold},
                           {"progress_font", 18, "", {kWhite, kWhite}},
                           {"level_font", 34, "", kGold},
                           {"number_big", 56, ""},
                           {"idtyWorld", 34, "reinforce.xml", kGold},
                           {"hv_score", 26, ""},
                           {"hv_num", 40, "", kGold},
                           {"careerfnt", 50, "signs.xml", kGold},
                           {"daysnumber", 44, "signs.xml", kGold},
                           {"cupsj", 28, "signs.xml", kGold},
                           {"cupsc", 28, "signs.xml"},
                           {"ls_font", 44, "signs.xml", kGold},
                           {"ladder_num", 34, "", kGold},
                           {"so_font", 24, "signs.xml", kGold},
                           {"so_guild_font", 32, "signs.xml", kGold},
                           {"cseu_font", 34, "signs.xml", kGold},
                           {"cseu_font2", 34, "signs.xml", kGold},
                           {"liansuoword", 28, "signs.xml", kGold},
                           {"rio_text", 32, "signs.xml", kGold},
                           {"ranknum", 18, "reinforce.xml"},
                           {"rankjifen", 20, "reinforce.xml", kGold}};
// For names that are not in the table. Its own name is empty, so fontText writes the stem of the
// file name and not the name of the face.
constexpr Face kOther{"", 32, "title.xml button.xml", kGold};

const Face& faceOf(std::string_view name) {
  for (const Face& face : kFaces)
    if (face.name == name) return face;
  return kOther;
}

// Contained in every font. These are all ASCII, which layOut relies on when it turns a sign into a
// single char.
constexpr std::string_view kFigures = "0123456789/:-+.%,!()xLvM";

// x, y is the upper left corner of the sign's cell on the page; "advance" is how far the pen moves
// after it.
struct Sign {
  char32_t code;
  double x, y, advance;
};
struct Page {
  double cell, line;
  int width, height;
  std::vector<Sign> signs;
};

// Goes through nested lists and objects to any depth. Only the values are read, not the keys, and
// the set drops duplicates. Spaces and control characters are left out; fontText adds the space
// itself.
void collect(const Json::Value& value, std::set<char32_t>& signs) {
  if (value.isString())
    for (char32_t sign : codePoints(value.asString()))
      if (sign > ' ') signs.insert(sign);
  for (const Json::Value& child : value) collect(child, signs);
}

// Measures how far the pen moves after each character.
class Widths {
 public:
  // Nothing is drawn, but cairo measures only with a context, and this needs a surface; one pixel
  // is enough.
  explicit Widths(double size)
      : surface_(cairo_image_surface_create(CAIRO_FORMAT_A8, 1, 1)), context_(cairo_create(surface_)) {
    cairo_select_font_face(context_, "Noto Sans CJK SC", CAIRO_FONT_SLANT_NORMAL, CAIRO_FONT_WEIGHT_NORMAL);
    cairo_set_font_size(context_, size);
  }
  ~Widths() {
    cairo_destroy(context_);
    cairo_surface_destroy(surface_);
  }
  // A copy would destroy the same surface and context a second time.
  Widths(const Widths&) = delete;
  Widths& operator=(const Widths&) = delete;
  double of(char32_t sign) const {
    cairo_text_extents_t extents;
    cairo_text_extents(context_, utf8(sign).c_str(), &extents);
    return extents.x_advance;
  }

 private:
  // Must stay before context_: members are initialised in this order, and the context is created
  // from the surface.
  cairo_surface_t* surface_;
  cairo_t* context_;
};

Page layOut(const Face& face) {
  // The set is sorted, which gives both callers the same order of cells.
  std::set<char32_t> signs(kFigures.begin(), kFigures.end());
  if (!face.texts.empty()) {
    for (char32_t sign = '!'; sign < 127; ++sign) signs.insert(sign);
    std::string_view rest = face.texts;
    while (!rest.empty()) {
      // Without a further space, find returns npos and the table is the whole rest. The min below
      // then keeps remove_prefix within the text: for "button.xml" it removes 10 characters, not
      // 11.
      const std::string_view table = rest.substr(0, rest.find(' '));
      rest.remove_prefix(std::min(rest.size(), table.size() + 1));
      collect(readPropertyList(table), signs);
    }
  }
  Page page;
  // Rounded up to whole pixels, so that cells begin on whole pixels and the casts below lose
  // nothing.
  page.cell = std::ceil(face.size * 1.36);
  page.line = std::ceil(face.size * 1.3);
  // As nearly square as possible. The 24 figures need 5 columns and 5 rows; at size 26 a cell is
  // 36 and the page 180 x 180.
  const int columns = std::max(1, static_cast<int>(std::ceil(std::sqrt(static_cast<double>(signs.size())))));
  const int rows = (static_cast<int>(signs.size()) + columns - 1) / columns;
  page.width = static_cast<int>(page.cell) * columns;
  page.height = static_cast<int>(page.cell) * rows;
  const Widths widths(face.size);
  int index = 0;
  for (char32_t sign : signs) {
    // Must use the same test as fontPage, so that a character is measured in the way it is drawn.
    // Digits get a tenth of the size as space between them.
    const double advance = face.texts.empty()
                               ? digitsWidth(std::string(1, static_cast<char>(sign)), face.size) + face.size * .1
                               : widths.of(sign);
    page.signs.push_back({sign, index % columns * page.cell, index / columns * page.cell, std::ceil(advance)});
    ++index;
  }
  return page;
}

constexpr std::string_view kFont = ".fnt", kPage = ".fnt.png";

bool endsIn(std::string_view name, std::string_view ending) {
  // The name must be longer than the ending, so the stem is never empty, and it may not contain a
  // path.
  return name.size() > ending.size() && name.size() < 60 && name.ends_with(ending) && name.find('/') == name.npos;
}
// Cuts at the first ".fnt", so "btn_font.fnt" and "btn_font.fnt.png" both give "btn_font" and thus
// the same face.
std::string_view stemOf(std::string_view name) { return name.substr(0, name.find(kFont)); }

}  // namespace

bool isFont(std::string_view fileName) { return endsIn(fileName, kFont); }

std::string fontText(std::string_view fileName) {
  const std::string_view stem = stemOf(fileName);
  const Face& face = faceOf(stem);
  const Page page = layOut(face);
  std::string text = formatted("info face=\"%s\" size=%d bold=0 italic=0 charset=\"\" unicode=1\n", stem, face.size);
  text += formatted("common lineHeight=%d base=%d scaleW=%d scaleH=%d pages=1 packed=0\n", page.line, face.size * 1.05,
                    page.width, page.height);
  // This file name is the one that isFontPage accepts and that leads back to the same stem. The
  // count includes the space, which is not among the signs.
  text += formatted("page id=0 file=\"%s.fnt.png\"\nchars count=%d\n", stem, page.signs.size() + 1);
  text +=
      formatted("char id=32 x=0 y=0 width=0 height=0 xoffset=0 yoffset=0 xadvance=%d page=0 chnl=15\n", face.size * .3);
  // Characters are drawn in the middle of their cells, so the offsets centre the cell on the
  // advance and on the line. With a cell of 36, a line of 34, an advance of 16 and a sink of 6,
  // they are -10 and 5.
  for (const Sign& sign : page.signs)
    text += formatted("char id=%d x=%d y=%d width=%d height=%d xoffset=%d yoffset=%d xadvance=%d page=0 chnl=15\n",
                      static_cast<int>(sign.code), sign.x, sign.y, page.cell, page.cell, (sign.advance - page.cell) / 2,
                      (page.line - page.cell) / 2 + face.sink, sign.advance);
  return text;
}

bool isFontPage(std::string_view fileName) { return endsIn(fileName, kPage); }

std::string fontPage(std::string_view fileName) {
  const Face& face = faceOf(stemOf(fileName));
  const Page page = layOut(face);
  Canvas canvas(page.width, page.height);
  for (const Sign& sign : page.signs) {
    const double x = sign.x + page.cell / 2, y = sign.y + page.cell / 2;
    const std::string text = utf8(sign.code);
    if (face.texts.empty())
      drawDigits(canvas, x, y, text, face.size * .96, {.fill = face.fill});
    else
      canvas.text(x, y, text, face.size,
                  {.fill = canvas.down(y - face.size / 2, y + face.size / 2, {face.fill.light, face.fill.dark}),
                   .bold = .045,
                   .outline = static_cast<int>(face.outline)});
  }
  return canvas.svg();
}

}  // namespace painter
