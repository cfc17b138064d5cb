#include "sample/painter/png.h"

#include <png.h>
#include <zlib.h>

#include <cstdint>
#include <cstring>
#include <vector>

namespace painter {
namespace {

using Row = std::vector<std::uint8_t>;

void append(png_structp file, png_bytep bytes, size_t count) {
  static_cast<std::string*>(png_get_io_ptr(file))->append(reinterpret_cast<const char*>(bytes), count);
}

// Converts pixels to red, green, blue and alpha, with colours no longer multiplied by alpha.
void readRow(const unsigned char* pixels, Row& row) {
  for (size_t at = 0; at < row.size(); at += 4) {
    std::uint32_t pixel;
    std::memcpy(&pixel, pixels + at, 4);
    const std::uint32_t alpha = pixel >> 24;
    for (size_t i = 0; i < 3; ++i) {
      const std::uint32_t part = pixel >> (16 - 8 * i) & 0xFF;
      row[at + i] = static_cast<std::uint8_t>(alpha == 0 ? 0 : alpha == 255 ? part : (part * 255 + alpha / 2) / alpha);
    }
    row[at + 3] = static_cast<std::uint8_t>(alpha);
  }
}

}  // namespace

std::string png(const unsigned char* pixels, int width, int height, int stride) {
  std::string out;
  Row row(static_cast<size_t>(width) * 4);
  png_structp file = png_create_write_struct(PNG_LIBPNG_VER_STRING, nullptr, nullptr, nullptr);
  png_infop info = png_create_info_struct(file);
  png_set_write_fn(file, &out, append, nullptr);
  png_set_IHDR(file, info, static_cast<png_uint_32>(width), static_cast<png_uint_32>(height), 8, PNG_COLOR_TYPE_RGBA,
               PNG_INTERLACE_NONE, PNG_COMPRESSION_TYPE_DEFAULT, PNG_FILTER_TYPE_DEFAULT);
  // Stores the difference to the row above, which suits vertical gradients and plain areas, as most pictures have them.
  png_set_filter(file, PNG_FILTER_TYPE_BASE, PNG_FILTER_UP);
  png_set_compression_level(file, 1);
  png_set_compression_strategy(file, Z_RLE);
  png_write_info(file, info);
  for (int y = 0; y < height; ++y) {
    readRow(pixels + static_cast<ptrdiff_t>(y) * stride, row);
    png_write_row(file, row.data());
  }
  png_write_end(file, info);
  png_destroy_write_struct(&file, &info);
  return out;
}

}  // namespace painter
