#pragma once
#include <SDL2/SDL.h>
#include <png.h>

#include <string>

#include "engine/draw/canvas.h"
#include "host/desktop/window.h"

// The only window of the tests, without a display and large enough for all of them. It is never closed, since that
// would unload the graphics driver.
inline GlWindow& glWindow() {
  static GlWindow& window = *new GlWindow(1280, 1920, true);
  return window;
}

// Saves the frame that was drawn last.
inline bool savePng(const std::string& path) {
  int width, height;
  const std::vector<uint8_t> bytes = graphics::readFrame(width, height);
  png_image image{};
  image.version = PNG_IMAGE_VERSION, image.format = PNG_FORMAT_RGBA;
  image.width = static_cast<png_uint_32>(width), image.height = static_cast<png_uint_32>(height);
  return png_image_write_to_file(&image, path.c_str(), 0, bytes.data(), 0, nullptr);
}

// Replaces the graphics context, as on a phone when the game returns: everything in the old context is lost.
inline void renewContext() {
  SDL_Window* window = SDL_GL_GetCurrentWindow();
  SDL_GL_DeleteContext(SDL_GL_GetCurrentContext());
  SDL_GL_CreateContext(window);
  graphics::contextLost();
}
