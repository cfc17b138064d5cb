#pragma once
#include <SDL2/SDL.h>
#include <png.h>

#include <string>

#include "engine/draw/canvas.h"
#include "host/desktop/window.h"

// The one window of the tests, without a display and large enough for all of them. It stays to the end, since closing
// it unloads the graphics driver.
inline GlWindow& glWindow() {
  static GlWindow& window = *new GlWindow(1280, 1920, true);
  return window;
}

// The frame that was drawn last.
inline bool savePng(const std::string& path) {
  int width, height;
  const std::vector<uint8_t> bytes = graphics::readFrame(width, height);
  png_image image{};
  image.version = PNG_IMAGE_VERSION, image.format = PNG_FORMAT_RGBA;
  image.width = static_cast<png_uint_32>(width), image.height = static_cast<png_uint_32>(height);
  return png_image_write_to_file(&image, path.c_str(), 0, bytes.data(), 0, nullptr);
}

// As on a phone whose game comes back: the context goes with all that lay in it, and another one takes its place.
inline void renewContext() {
  SDL_Window* window = SDL_GL_GetCurrentWindow();
  SDL_GL_DeleteContext(SDL_GL_GetCurrentContext());
  SDL_GL_CreateContext(window);
  graphics::contextLost();
}
