/*
 * Encodes pixels as a JPEG in memory through SDL. An empty string stands for failure as well as
 * for transparency, so a caller needs only one test.
 */
#include "sample/painter/jpeg.h"

#include <SDL2/SDL_image.h>

#include <vector>

namespace painter {

std::string jpeg(const unsigned char* pixels, int width, int height, int stride) {
  constexpr int kQuality = 92;
  // On little-endian machines the fourth byte of an ARGB pixel is its alpha. Rows are stride bytes
  // apart, which may exceed width * 4.
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x)
      if (pixels[static_cast<ptrdiff_t>(y) * stride + x * 4 + 3] != 255) return "";
  // SDL writes into this fixed buffer, which cannot grow, so it has room for three bytes per pixel
  // and the headers.
  std::string out(static_cast<size_t>(width) * static_cast<size_t>(height) * 3 + 4096, '\0');
  SDL_RWops* file = SDL_RWFromMem(out.data(), static_cast<int>(out.size()));
  SDL_Surface* picture = SDL_CreateRGBSurfaceWithFormatFrom(const_cast<unsigned char*>(pixels), width, height, 32,
                                                            stride, SDL_PIXELFORMAT_ARGB8888);
  const bool saved = file && picture && IMG_SaveJPG_RW(picture, file, 0, kQuality) == 0;
  // The position after saving is the length of the file; it must be read before the stream is
  // closed.
  out.resize(saved ? static_cast<size_t>(SDL_RWtell(file)) : 0);
  SDL_FreeSurface(picture);
  if (file) SDL_RWclose(file);
  return out;
}

}  // namespace painter
