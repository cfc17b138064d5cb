/*
 * Turns the bytes of a PNG or JPEG file into rows of RGBA pixels whose colours are already
 * multiplied by their opacity. decode() asks readSize() first, which takes width and height from
 * the header alone, then walks a PNG's chunks to its end mark, and only then lets SDL_image
 * decode. The result is brought to one of two layouts, RGB24 or RGBA32, and copied row by row.
 */
#include <SDL2/SDL_image.h>

#include "engine/draw/picture.h"

namespace {

// Both limits apply: 16384 x 1024 has exactly this many pixels and passes, 16384 x 1025 is
// refused. At 4 bytes per pixel the largest result takes 64 MiB.
constexpr long long kMostPixels = 4096LL * 4096;
constexpr int kLongestSide = 16384;

// The cast keeps bytes from 0x80 up positive where char is signed. Callers check that i lies
// inside the file.
int byteAt(std::string_view file, size_t i) { return static_cast<uint8_t>(file[i]); }
int twoAt(std::string_view file, size_t i) { return byteAt(file, i) << 8 | byteAt(file, i + 1); }

bool isPng(std::string_view file) { return file.starts_with("\x89PNG\r\n\x1a\n"); }

// Returns whether the file is complete up to its end mark. The decoder would take minutes for one that was cut off.
bool isWholePng(std::string_view file) {
  // A chunk is a length, a type, the data and a checksum, so it takes 12 bytes more than its data:
  // a first chunk with 13 bytes of data puts the next one at 8 + 25 = 33. A length that points
  // past the end stops the loop.
  for (size_t at = 8; at + 12 <= file.size();) {
    const size_t length = static_cast<size_t>(twoAt(file, at)) << 16 | static_cast<size_t>(twoAt(file, at + 2));
    if (file.substr(at + 4, 4) == "IEND") return true;
    at += length + 12;
  }
  return false;
}

void copySolid(const uint8_t* from, uint8_t* to, size_t count) {
  for (const uint8_t* end = to + count * 4; to < end; to += 4, from += 3)
    to[0] = from[0], to[1] = from[1], to[2] = from[2], to[3] = 255;
}

// Multiplies the colours by their opacity.
void copyMultiplied(const uint8_t* from, uint8_t* to, size_t count) {
  for (const uint8_t* end = to + count * 4; to < end; to += 4, from += 4) {
    const unsigned a = from[3];
    // Adding 127 rounds to the nearest value: 200 at opacity 128 gives 25727 / 255 = 100. At
    // opacity 255 the colour stays as it is.
    for (int i = 0; i < 3; ++i) to[i] = static_cast<uint8_t>((from[i] * a + 127) / 255);
    to[3] = from[3];
  }
}

}  // namespace

namespace pictures {

bool decode(std::string_view file, Pixels& pixels) {
  int width = 0, height = 0;
  if (!readSize(file, width, height)) return false;  // refuses huge pictures before memory is allocated for them
  if (isPng(file) && !isWholePng(file)) return false;
  // The stream reads straight from the file's memory without a copy, so the file must live until
  // decoding is done.
  SDL_RWops* bytes = SDL_RWFromConstMem(file.data(), static_cast<int>(file.size()));
  SDL_Surface* read = isPng(file) ? IMG_LoadPNG_RW(bytes) : IMG_LoadJPG_RW(bytes);  // accepts only these two formats
  // The loaders leave the stream open, so it is closed here, before the return for a failed
  // picture.
  SDL_RWclose(bytes);
  if (!read) return false;
  // A colour key makes one colour transparent, so such a picture takes the way through RGBA32,
  // where this becomes opacity.
  const bool solid = read->format->format == SDL_PIXELFORMAT_RGB24 && !SDL_HasColorKey(read);
  if (!solid && read->format->format != SDL_PIXELFORMAT_RGBA32) {
    SDL_Surface* other = SDL_ConvertSurfaceFormat(read, SDL_PIXELFORMAT_RGBA32, 0);
    SDL_FreeSurface(read);
    if (!(read = other)) return false;
  }
  pixels.width = read->w, pixels.height = read->h;
  const size_t row = static_cast<size_t>(read->w) * 4;
  pixels.bytes.resize(row * static_cast<size_t>(read->h));
  for (int y = 0; y < read->h; ++y) {
    // Rows of a surface can be padded, so its pitch gives the start of a row, while the rows of
    // the result are packed.
    const auto* from = static_cast<const uint8_t*>(read->pixels) + static_cast<size_t>(y) * read->pitch;
    uint8_t* to = pixels.bytes.data() + static_cast<size_t>(y) * row;
    (solid ? copySolid : copyMultiplied)(from, to, static_cast<size_t>(read->w));
  }
  SDL_FreeSurface(read);
  return true;
}

bool readSize(std::string_view file, int& width, int& height) {
  width = height = 0;
  if (file.size() >= 24 && isPng(file)) {
    // The size follows the 8 bytes of the signature and the length and type of the first chunk. A
    // value with the top bit set becomes negative and is refused below.
    width = twoAt(file, 16) << 16 | twoAt(file, 18), height = twoAt(file, 20) << 16 | twoAt(file, 22);
  } else if (file.size() > 4 && twoAt(file, 0) == 0xFFD8) {
    for (size_t i = 2; i + 9 < file.size() && byteAt(file, i) == 0xFF;) {
      const int mark = byteAt(file, i + 1);
      // These markers start a frame header, which holds the size. The three exceptions lie in the
      // same range but start other segments.
      if (mark >= 0xC0 && mark <= 0xCF && mark != 0xC4 && mark != 0xC8 && mark != 0xCC) {
        height = twoAt(file, i + 5), width = twoAt(file, i + 7);
        break;
      }
      // A marker without a length ends the search, since in a valid file none of them comes before the size.
      if (mark <= 0x01 || (mark >= 0xD0 && mark <= 0xD9)) break;
      // The length counts its own two bytes but not the marker: a segment at 2 with length 16
      // leads to 20. A repeated 0xFF is filling, and is passed one byte at a time.
      i += mark == 0xFF ? 1 : 2 + static_cast<size_t>(twoAt(file, i + 2));
    }
  }
  return width > 0 && height > 0 && width <= kLongestSide && height <= kLongestSide &&
         static_cast<long long>(width) * height <= kMostPixels;
}

}  // namespace pictures
