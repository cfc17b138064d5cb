/*
 * Saves pixels as a PNG through an SDL surface that borrows their bytes, and returns false if
 * there are none or a step fails.
 */
#include "engine/draw/png.h"

#include <SDL2/SDL_image.h>

bool writePng(const std::string& path, const Pixels& pixels) {
  if (pixels.bytes.empty()) return false;
  SDL_Surface* surface =
      SDL_CreateRGBSurfaceWithFormatFrom(const_cast<uint8_t*>(pixels.bytes.data()), pixels.width, pixels.height, 32,
                                         pixels.width * 4, SDL_PIXELFORMAT_RGBA32);
  const bool written = surface && IMG_SavePNG(surface, path.c_str()) == 0;
  SDL_FreeSurface(surface);
  return written;
}
