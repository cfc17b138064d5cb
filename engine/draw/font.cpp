#include "engine/draw/font.h"

#include <ft2build.h>

#include <algorithm>
#include <memory>
#include <span>
#include <string>
#include <unordered_map>
#include <utility>

#include "engine/base/log.h"
#include "engine/base/whole.h"
#include "engine/draw/fontfile.h"
#include FT_FREETYPE_H
#include FT_GLYPH_H
#include FT_MULTIPLE_MASTERS_H
#include FT_STROKER_H

namespace font {
namespace {

constexpr size_t kMuch = 24 << 20;  // bytes; with more, all pictures of characters are dropped
constexpr int kPictureBytes = 4;    // per pixel

std::vector<File> (*findFiles)() = nullptr;

struct Face {
  FT_Face face;
  bool coloured;  // its characters are pictures, all of one size
};
struct Shape {
  Face from{};
  FT_UInt index = 0;
};

// The fonts of the system, and all characters that were used so far. It exists until the program ends.
struct Font {
  FT_Library library = nullptr;
  FT_Stroker stroker = nullptr;
  std::vector<Face> faces;  // those that were needed so far, in the order in which a character is looked up
  std::vector<File> files;
  size_t tried = 0;
  // Blocks of 4096 characters, created when they are needed. The first index is 1 for characters that are shown as
  // pictures, the second one is the code point divided by 4096.
  std::unique_ptr<Sign[]> signs[2][0x110];
  std::vector<Shape> shapes{Shape{}};  // by Sign::glyph
  std::unordered_map<uint64_t, int> places;
  std::vector<Glyph> glyphs;
  size_t pictureBytes = 0;

  Font() {
    if (FT_Init_FreeType(&library)) return;
    FT_Stroker_New(library, &stroker);
    if (findFiles) files = findFiles();
  }

  const Face* face(size_t n) {
    while (n >= faces.size() && tried < files.size()) open(files[tried++]);
    if (faces.empty()) logWarnOnce("no font file was found: texts are not shown");
    return n < faces.size() ? &faces[n] : nullptr;
  }

 private:
  // Sets a font with variable weight to the regular one, since it starts at its thinnest.
  void makeRegular(FT_Face face) {
    constexpr FT_Fixed kRegular = 400 << 16;
    FT_MM_Var* axes;
    if (FT_Get_MM_Var(face, &axes)) return;
    std::vector<FT_Fixed> values;
    for (const FT_Var_Axis& axis : std::span(axes->axis, axes->num_axis))
      values.push_back(axis.tag == FT_MAKE_TAG('w', 'g', 'h', 't') ? kRegular : axis.def);
    FT_Set_Var_Design_Coordinates(face, axes->num_axis, values.data());
    FT_Done_MM_Var(library, axes);
  }

  void open(const File& file) {
    FT_Face face;
    if (!library || FT_New_Face(library, file.path.c_str(), file.index & 0xFFFF, &face)) return;
    if (FT_HAS_MULTIPLE_MASTERS(face)) makeRegular(face);
    const bool coloured = FT_HAS_COLOR(face) && FT_HAS_FIXED_SIZES(face);
    if (coloured) FT_Select_Size(face, face->num_fixed_sizes - 1);  // the largest
    if (coloured || (FT_IS_SCALABLE(face) && !FT_HAS_COLOR(face)))
      faces.push_back({face, coloured});
    else
      FT_Done_Face(face);  // this library cannot draw coloured outlines
  }
};
Font& font() {
  static Font& one = *new Font;
  return one;
}

// Fonts also have pictures of characters below this one, such as digits. They are only meant as parts of an emoji.
constexpr char32_t kFirstPicture = 0x100;

bool isPicture(char32_t point, char32_t next) {
  constexpr char32_t kAsPicture = 0xFE0F;
  if (point == U'⚽' || point == U'⚾') return true;           // Chinese fonts also have them in black
  const bool isEmoji = point >= 0x1F000 && point < 0x20000;  // rare Chinese characters follow
  return isEmoji || (next == kAsPicture && point >= kFirstPicture);
}

// Returns whether the font can draw the character: not if its picture has a format that the library cannot read.
bool has(const Shape& shape) {
  if (!shape.index || !shape.from.coloured) return shape.index != 0;
  const FT_Face face = shape.from.face;
  return FT_Load_Glyph(face, shape.index, FT_LOAD_COLOR) == 0 && face->glyph->bitmap.pixel_mode == FT_PIXEL_MODE_BGRA;
}

Shape find(char32_t point, bool asPicture) {
  Shape second;  // from a font of the other kind: a text character where a picture is wanted, or the reverse
  for (size_t n = 0; const Face* face = font().face(n); ++n) {
    const Shape found{*face, FT_Get_Char_Index(face->face, point)};
    if (!has(found)) continue;
    if (face->coloured ? point >= kFirstPicture : !asPicture) return found;
    if (!second.index) second = found;
  }
  return second;
}

Sign measure(char32_t point, bool asPicture) {
  if (point < 32 || (point >= 0x7F && point < 0xA0) || onlyVaries(point)) return {};
  std::vector<Shape>& shapes = font().shapes;
  const auto [from, index] = find(point, asPicture);
  if (!index || shapes.size() > UINT16_MAX) return {};
  Sign sign{static_cast<uint16_t>(shapes.size()), 1};  // a picture is as wide as a Chinese character
  if (!from.coloured) {
    if (FT_Load_Glyph(from.face, index, FT_LOAD_NO_SCALE)) return {};
    sign.advance =
        static_cast<float>(from.face->glyph->metrics.horiAdvance) / static_cast<float>(from.face->units_per_EM);
  }
  shapes.push_back({from, index});
  return sign;
}

// Paints the font's picture in a smaller size: each pixel is the mean of those that it covers.
void paintPicture(Glyph& glyph, const Shape& shape) {
  if (!has(shape)) return;
  const FT_Bitmap& from = shape.from.face->glyph->bitmap;
  const int wide = static_cast<int>(from.width), high = static_cast<int>(from.rows), longest = std::max(wide, high);
  if (longest == 0) return;
  const int width = std::max(1, wide * glyph.look.pixels / longest),
            height = std::max(1, high * glyph.look.pixels / longest);
  glyph.width = width + 2, glyph.height = height + 2;
  std::vector<uint8_t> bytes(static_cast<size_t>(glyph.width) * glyph.height * kPictureBytes);
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x) {
      const int left = x * wide / width, right = std::max(left + 1, (x + 1) * wide / width);
      const int top = y * high / height, low = std::max(top + 1, (y + 1) * high / height);
      unsigned sum[kPictureBytes] = {};
      for (int i = top; i < low; ++i)
        for (int k = left; k < right; ++k)
          for (int c = 0; c < kPictureBytes; ++c) sum[c] += from.buffer[i * from.pitch + k * kPictureBytes + c];
      const auto count = static_cast<unsigned>((right - left) * (low - top));
      uint8_t* to = &bytes[(static_cast<size_t>(y + 1) * glyph.width + x + 1) * kPictureBytes];
      constexpr int kBlueFirst[] = {2, 1, 0, 3};
      for (int c = 0; c < kPictureBytes; ++c) to[c] = static_cast<uint8_t>(sum[kBlueFirst[c]] / count);
    }
  const float middle = (kAscent - kLine / 2) * glyph.look.pixels;
  glyph.left = (glyph.look.pixels - width) / 2 - 1;
  glyph.top = toWhole<int>(middle + static_cast<float>(glyph.height) / 2);
  glyph.coloured = true;
  glyph.spot = pages::put(glyph.width, glyph.height, bytes.data(), pages::Kind::Picture);
  font().pictureBytes += bytes.size();
}

void paint(Glyph& glyph) {
  Font& f = font();
  const Shape& wanted = f.shapes[glyph.sign];
  if (wanted.from.coloured) {
    if (!glyph.look.outline) paintPicture(glyph, wanted);
    return;
  }
  const FT_Face face = wanted.from.face;
  FT_Set_Pixel_Sizes(face, 0, glyph.look.pixels);
  if (FT_Load_Glyph(face, wanted.index, FT_LOAD_NO_BITMAP | FT_LOAD_TARGET_LIGHT)) return;
  FT_Glyph shape;
  if (FT_Get_Glyph(face->glyph, &shape)) return;
  if (glyph.look.outline > 0 && f.stroker) {
    FT_Stroker_Set(f.stroker, glyph.look.outline * 16, FT_STROKER_LINECAP_ROUND, FT_STROKER_LINEJOIN_ROUND, 0);
    FT_Glyph_StrokeBorder(&shape, f.stroker, false, true);
  }
  if (FT_Glyph_To_Bitmap(&shape, FT_RENDER_MODE_NORMAL, nullptr, true) == 0) {
    const auto* drawn = reinterpret_cast<FT_BitmapGlyph>(shape);
    const FT_Bitmap& bitmap = drawn->bitmap;
    const int width = static_cast<int>(bitmap.width), height = static_cast<int>(bitmap.rows);
    if (width > 0 && height > 0) {
      // A transparent border, so that the neighbours on the page do not show through when the character is drawn
      // between pixels.
      glyph.left = drawn->left - 1, glyph.top = drawn->top + 1;
      glyph.width = width + 2, glyph.height = height + 2;
      std::vector<uint8_t> bytes(static_cast<size_t>(glyph.width) * glyph.height * 2);
      for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
          uint8_t* to = &bytes[(static_cast<size_t>(y + 1) * glyph.width + x + 1) * 2];
          to[0] = to[1] = bitmap.buffer[y * bitmap.pitch + x];
        }
      glyph.spot = pages::put(glyph.width, glyph.height, bytes.data(), pages::Kind::Glyphs);
    }
  }
  FT_Done_Glyph(shape);
}

}  // namespace

void setFinder(std::vector<File> (*finder)()) { findFiles = finder; }

bool onlyVaries(char32_t point) {
  constexpr std::pair<char32_t, char32_t> kRanges[] = {
      {0xAD, 0xAD},     {0x61C, 0x61C},   {0x180B, 0x180F}, {0x200B, 0x200F}, {0x2028, 0x202E},   {0x2060, 0x206F},
      {0x20D0, 0x20FF}, {0xFE00, 0xFE0F}, {0xFEFF, 0xFEFF}, {0xFFF9, 0xFFFC}, {0x1F3FB, 0x1F3FF}, {0xE0000, 0xE0FFF},
  };
  return std::ranges::any_of(kRanges, [&](const auto& range) { return point >= range.first && point <= range.second; });
}

const Sign& sign(std::u32string_view text, size_t at) {
  static const Sign kNone;
  char32_t point = text[at] == '\t' ? U' ' : text[at];
  if (point >= 0x110000) point = 0xFFFD;
  // The characters for male and female are left out after a person, since the common picture is enough.
  if ((point == U'♂' || point == U'♀') && at > 0 && text[at - 1] == kJoiner) return kNone;
  const bool asPicture = isPicture(point, at + 1 < text.size() ? text[at + 1] : 0);
  auto& block = font().signs[asPicture][point >> 12];
  if (!block) {
    block = std::make_unique<Sign[]>(4096);
    for (int i = 0; i < 4096; ++i) block[i].advance = -1;
  }
  Sign& sign = block[point & 4095];
  if (sign.advance < 0) sign = measure(point, asPicture);
  return sign;
}

int glyph(uint16_t sign, const Look& look) {
  Font& f = font();
  const uint64_t key = sign | static_cast<uint64_t>(look.pixels) << 16 | static_cast<uint64_t>(look.outline) << 32;
  const auto [place, added] = f.places.try_emplace(key, static_cast<int>(f.glyphs.size()));
  if (added) f.glyphs.push_back({{}, 0, 0, -1, 0, sign, look});
  return place->second;
}

const Glyph& ready(int index) {
  Glyph& glyph = font().glyphs[static_cast<size_t>(index)];
  if (glyph.spot || glyph.width == 0) return glyph;  // already on the hardware, or a character without a picture
  glyph.width = 0;
  if (pages::onHardware()) {
    paint(glyph);
  } else {
    glyph.width = glyph.height = glyph.top = glyph.look.pixels;
    glyph.spot = pages::put(glyph.width, glyph.height, nullptr, pages::Kind::Glyphs);
  }
  return glyph;
}

// Over time the pages fill with characters that were shown once. Then all are dropped, and painted again when they are
// needed.
void afterFrame() {
  if (pages::glyphBytes() + font().pictureBytes < kMuch) return;
  for (const Glyph& glyph : font().glyphs) pages::release(glyph.spot, glyph.width, glyph.height);
  forgetSpots();
}

void forgetSpots() {
  for (Glyph& glyph : font().glyphs) glyph.spot = {}, glyph.width = -1;
  font().pictureBytes = 0;
}

}  // namespace font
