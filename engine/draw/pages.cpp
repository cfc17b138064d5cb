/*
 * Manages the textures for pictures and characters and hands out places on them, each a page index
 * with a pixel position. put() gives a large picture a texture of its own; for a small one it
 * searches the shared pages and adds a page if none has room. Space passed to release() waits in a
 * list until afterFrame() returns it to the shelves or deletes the texture. open(true) needs a
 * current OpenGL context; without hardware the same bookkeeping runs, but no textures are made.
 */
#include "engine/draw/pages.h"

#include <GLES2/gl2.h>

#include <algorithm>
#include <cstring>

namespace pages {
namespace {

// A page is a texture. A shared one holds many small pictures, or the characters of the fonts.
constexpr int kFirstSide = 1024, kPictureSide = 2048, kGlyphSide = 1024;
// With its border such a picture takes up to 512 pixels, so two fit side by side on a page of
// 1024.
constexpr int kLongestShared = 510;  // pixels; larger pictures get a page of their own

struct Released {
  Spot spot;
  int width, height;
};

bool hardware = false;
int loaded = 0, largestSide = 4096;
size_t most = 0;
auto& all = *new std::vector<Page>;  // never deleted, since pictures may outlive static objects
auto& released = *new std::vector<Released>;

int depth(Kind kind) { return kind == Kind::Picture ? 4 : 2; }
// OpenGL ES 2 wants the internal format to equal the format of the data, so make() uses this for
// both.
GLenum format(Kind kind) { return kind == Kind::Picture ? GL_RGBA : GL_LUMINANCE_ALPHA; }
int border(const Page& page) { return page.shared && page.kind == Kind::Picture ? 1 : 0; }

// Takes the index of a dropped page if there is one. Without bytes the contents of the texture are
// undefined until write() fills them.
int make(int width, int height, Kind kind, bool shared, const uint8_t* bytes) {
  size_t index = 0;
  while (index < all.size() && all[index].used) ++index;
  if (index == all.size()) all.emplace_back();
  Page& page = all[index] = Page{};
  page.width = width, page.height = height, page.kind = kind, page.shared = shared, page.used = true;
  page.perPixelX = 1.0f / static_cast<float>(width), page.perPixelY = 1.0f / static_cast<float>(height);
  if (shared) page.shelves = Shelves(width, height);
  // The sum grows only here, so the peak is checked nowhere else.
  most = std::max(most, pages::bytes());
  if (hardware) {
    glGenTextures(1, &page.texture);
    glActiveTexture(GL_TEXTURE0);
    glBindTexture(GL_TEXTURE_2D, page.texture);
    // The default filter expects mipmaps, without which the texture would be incomplete. Sides
    // that are not powers of two also need the clamping below in OpenGL ES 2.
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
    // Rows follow each other without gaps. With the default of 4, a glyph row of 3 pixels, 6
    // bytes, would be read as 8.
    glPixelStorei(GL_UNPACK_ALIGNMENT, 1);
    glTexImage2D(GL_TEXTURE_2D, 0, static_cast<GLint>(format(kind)), width, height, 0, format(kind), GL_UNSIGNED_BYTE,
                 bytes);
  }
  return static_cast<int>(index);
}

// The entry stays in the list, so that the indexes in other spots keep their meaning. Its sides
// are 0 now, so it no longer counts in bytes().
void drop(Page& page) {
  if (page.texture) glDeleteTextures(1, &page.texture);
  page = Page{};
}

// A picture of 3 x 2 pixels becomes 5 x 4: rows -1 and 2 are clamped to rows 0 and 1, and each row
// repeats its first and last pixel.
std::vector<uint8_t> bordered(int width, int height, const uint8_t* bytes, int depth) {
  const size_t row = static_cast<size_t>(width) * depth, wide = row + 2 * static_cast<size_t>(depth);
  std::vector<uint8_t> out(wide * (static_cast<size_t>(height) + 2));
  for (int y = -1; y <= height; ++y) {
    const uint8_t* from = bytes + static_cast<size_t>(std::clamp(y, 0, height - 1)) * row;
    uint8_t* to = out.data() + static_cast<size_t>(y + 1) * wide;
    std::memcpy(to, from, depth);
    std::memcpy(to + depth, from, row);
    std::memcpy(to + depth + row, from + row - depth, depth);
  }
  return out;
}

}  // namespace

void open(bool real) {
  hardware = real;
  if (hardware) glGetIntegerv(GL_MAX_TEXTURE_SIZE, &largestSide);
}
// Deletes the textures, so their context must still be current.
void close() {
  for (Page& page : all) drop(page);
  all.clear();
  released.clear();
  hardware = false;
}
bool onHardware() { return hardware; }
void lost() {
  all.clear();  // the textures were lost together with their context
  released.clear();
}

Page& at(int page) { return all[static_cast<size_t>(page)]; }
int largest() { return largestSide; }

Spot put(int width, int height, const uint8_t* bytes, Kind kind) {
  if (width <= 0 || height <= 0) return {};
  const int edge = kind == Kind::Picture ? 1 : 0;
  if (std::max(width, height) > kLongestShared) {
    ++loaded;
    return {make(width, height, kind, false, bytes), 0, 0};
  }
  Spot spot;
  const auto place = [&](size_t index) {
    Page& page = all[index];
    if (!page.used || !page.shared || page.kind != kind) return false;
    if (!page.shelves.take(width + 2 * edge, height + 2 * edge, spot.x, spot.y)) return false;
    // The shelf gives the corner of the border, the spot is that of the picture itself: (0, 0)
    // becomes (1, 1).
    spot = {static_cast<int>(index), spot.x + edge, spot.y + edge};
    return true;
  };
  bool placed = false, first = true;
  for (size_t i = 0; i < all.size() && !placed; ++i) {
    placed = place(i);
    // Stays true while no shared page of this kind is in use. So the first page for pictures has a
    // side of 1024, and further ones 2048 or what the hardware allows.
    first = first && !(all[i].used && all[i].shared && all[i].kind == kind);
  }
  const int side = kind == Kind::Glyphs ? kGlyphSide : first ? kFirstSide : std::min(kPictureSide, largestSide);
  if (!placed) place(static_cast<size_t>(make(side, side, kind, true, nullptr)));
  write(spot, width, height, bytes);
  return spot;
}

// The space must come from put() with the same size, since on a shared page the pixels around a
// picture are overwritten, too.
void write(const Spot& spot, int width, int height, const uint8_t* bytes) {
  ++loaded;
  const Page& page = at(spot.page);
  if (!page.texture || !bytes) return;
  glActiveTexture(GL_TEXTURE0);
  glBindTexture(GL_TEXTURE_2D, page.texture);
  glPixelStorei(GL_UNPACK_ALIGNMENT, 1);
  if (border(page)) {
    const auto out = bordered(width, height, bytes, depth(page.kind));
    glTexSubImage2D(GL_TEXTURE_2D, 0, spot.x - 1, spot.y - 1, width + 2, height + 2, format(page.kind),
                    GL_UNSIGNED_BYTE, out.data());
  } else {
    glTexSubImage2D(GL_TEXTURE_2D, 0, spot.x, spot.y, width, height, format(page.kind), GL_UNSIGNED_BYTE, bytes);
  }
}

// The size must be the one given to put(), since the width tells the shelf how much comes back.
void release(const Spot& spot, int width, int height) {
  if (spot) released.push_back({spot, width, height});
}

void afterFrame() {
  ++frame;
  for (const Released& one : released) {
    Page& page = at(one.spot.page);
    const int edge = border(page);
    if (!page.shared)
      drop(page);
    else
      page.shelves.giveBack(one.spot.x - edge, one.spot.y - edge, one.width + 2 * edge);
    // Shared pages at index 0 and 1 are kept even when empty. A page dropped just above is no
    // longer shared, so this skips it.
    if (page.shared && page.shelves.empty() && one.spot.page > 1) drop(page);
  }
  released.clear();
}

Spot target(int width, int height, const uint8_t* bytes) {
  return {make(width, height, Kind::Picture, false, bytes), 0, 0};
}

// Reads from the corner of the page, whatever the position in the spot, so it suits pictures with
// their own page, like those of target(). The earlier framebuffer is bound again afterwards, so
// that drawing goes on where it was. On false the bytes are untouched.
bool read(const Spot& spot, int width, int height, uint8_t* bytes) {
  if (!spot || !at(spot.page).texture) return false;
  GLint before;
  glGetIntegerv(GL_FRAMEBUFFER_BINDING, &before);
  GLuint buffer;
  glGenFramebuffers(1, &buffer);
  glBindFramebuffer(GL_FRAMEBUFFER, buffer);
  glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, at(spot.page).texture, 0);
  glPixelStorei(GL_PACK_ALIGNMENT, 1);
  glReadPixels(0, 0, width, height, GL_RGBA, GL_UNSIGNED_BYTE, bytes);
  glBindFramebuffer(GL_FRAMEBUFFER, static_cast<GLuint>(before));
  glDeleteFramebuffers(1, &buffer);
  return true;
}

int loads() { return loaded; }
namespace {
// Counts whole pages, however full they are: a shared picture page of 1024 x 1024 is 4194304 bytes
// even with one small picture on it.
size_t bytesOf(Kind kind) {
  size_t sum = 0;
  for (const Page& page : all)
    if (page.kind == kind) sum += static_cast<size_t>(page.width) * page.height * depth(kind);
  return sum;
}
}  // namespace
size_t bytes() { return bytesOf(Kind::Picture); }
size_t mostBytes() { return most; }
size_t glyphBytes() { return bytesOf(Kind::Glyphs); }

}  // namespace pages
