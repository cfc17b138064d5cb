#include "engine/draw/font.h"

#include <ft2build.h>

#include <memory>
#include <string>
#include <unordered_map>

#include "engine/base/log.h"
#include "engine/draw/fontfile.h"
#include FT_FREETYPE_H
#include FT_GLYPH_H
#include FT_OUTLINE_H
#include FT_STROKER_H

namespace font {
namespace {

constexpr size_t kMuch = 24 << 20;  // bytes

File (*findFile)() = nullptr;

// Lives as long as the program.
struct Font {
  FT_Library library = nullptr;
  FT_Face face = nullptr;
  FT_Stroker stroker = nullptr;
  std::unique_ptr<Sign[]> signs[0x110];  // by code point / 4096, filled as they are needed
  std::unordered_map<uint64_t, int> places;
  std::vector<Glyph> glyphs;

  Font() {
    const File source = findFile ? findFile() : File{};
    if (FT_Init_FreeType(&library) || FT_New_Face(library, source.path.c_str(), source.index & 0xFFFF, &face)) {
      face = nullptr;
      logWarnOnce("no font for Chinese texts: " + source.path);
      return;
    }
    FT_Stroker_New(library, &stroker);
  }
};
Font& font() {
  static Font& one = *new Font;
  return one;
}

bool isInvisible(char32_t p) {
  return p < 32 || p == 0x7F || (p >= 0x200B && p <= 0x200F) || (p >= 0xFE00 && p <= 0xFE0F) || p == 0xFEFF;
}

Sign measure(char32_t point) {
  const FT_Face face = font().face;
  if (isInvisible(point)) return {};
  if (!face) return {0, point < 0x2E80 ? 0.55f : 1.0f};
  Sign sign;
  sign.glyph = static_cast<uint16_t>(FT_Get_Char_Index(face, point));
  if (FT_Load_Glyph(face, sign.glyph, FT_LOAD_NO_SCALE) == 0)
    sign.advance = static_cast<float>(face->glyph->metrics.horiAdvance) / static_cast<float>(face->units_per_EM);
  return sign;
}

void paint(Glyph& glyph) {
  Font& f = font();
  if (!f.face) return;
  FT_Set_Pixel_Sizes(f.face, 0, glyph.look.pixels);
  if (FT_Load_Glyph(f.face, glyph.sign, FT_LOAD_NO_BITMAP | FT_LOAD_TARGET_LIGHT)) return;
  if (glyph.look.bold && f.face->glyph->format == FT_GLYPH_FORMAT_OUTLINE)
    FT_Outline_Embolden(&f.face->glyph->outline, glyph.look.pixels * 64 / 24);
  FT_Glyph shape;
  if (FT_Get_Glyph(f.face->glyph, &shape)) return;
  if (glyph.look.outline > 0 && f.stroker) {
    FT_Stroker_Set(f.stroker, glyph.look.outline * 16, FT_STROKER_LINECAP_ROUND, FT_STROKER_LINEJOIN_ROUND, 0);
    FT_Glyph_StrokeBorder(&shape, f.stroker, false, true);
  }
  if (FT_Glyph_To_Bitmap(&shape, FT_RENDER_MODE_NORMAL, nullptr, true) == 0) {
    const auto* drawn = reinterpret_cast<FT_BitmapGlyph>(shape);
    const FT_Bitmap& bitmap = drawn->bitmap;
    const int width = static_cast<int>(bitmap.width), height = static_cast<int>(bitmap.rows);
    if (width > 0 && height > 0) {
      // A clear border all round: neighbours on the page never shine through when it is drawn between pixels.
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

void setFinder(File (*finder)()) { findFile = finder; }

const Sign& sign(char32_t point) {
  if (point >= 0x110000) point = 0xFFFD;
  auto& block = font().signs[point >> 12];
  if (!block) {
    block = std::make_unique<Sign[]>(4096);
    for (int i = 0; i < 4096; ++i) block[i].advance = -1;
  }
  Sign& sign = block[point & 4095];
  if (sign.advance < 0) sign = measure(point);
  return sign;
}

int glyph(uint16_t sign, const Look& look) {
  Font& f = font();
  const uint64_t key = sign | static_cast<uint64_t>(look.pixels) << 16 | static_cast<uint64_t>(look.outline) << 32 |
                       static_cast<uint64_t>(look.bold) << 40;
  const auto [place, added] = f.places.try_emplace(key, static_cast<int>(f.glyphs.size()));
  if (added) f.glyphs.push_back({{}, 0, 0, -1, 0, sign, look});
  return place->second;
}

const Glyph& ready(int index) {
  Glyph& glyph = font().glyphs[static_cast<size_t>(index)];
  if (glyph.spot || glyph.width == 0) return glyph;  // there, or a sign without a picture
  glyph.width = 0;
  if (pages::onHardware()) {
    paint(glyph);
  } else {
    glyph.width = glyph.height = glyph.top = glyph.look.pixels;
    glyph.spot = pages::put(glyph.width, glyph.height, nullptr, pages::Kind::Glyphs);
  }
  return glyph;
}

// Signs that were shown once fill the pages in time: then all are painted anew as they are needed.
void afterFrame() {
  if (pages::glyphBytes() < kMuch) return;
  for (const Glyph& glyph : font().glyphs) pages::release(glyph.spot, glyph.width, glyph.height);
  forgetSpots();
}

void forgetSpots() {
  for (Glyph& glyph : font().glyphs) glyph.spot = {}, glyph.width = -1;
}

}  // namespace font
