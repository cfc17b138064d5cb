#pragma once
#include <SDL2/SDL.h>

#include "engine/draw/canvas.h"
#include "host/desktop/window.h"

// The one window of the tests, without a display and large enough for all of them. It stays to the end, since closing
// it unloads the graphics driver.
inline GlWindow& glWindow() {
  static GlWindow& window = *new GlWindow(1280, 1920, true);
  return window;
}

// As on a phone whose game comes back: the context goes with all that lay in it, and another one takes its place.
inline void renewContext() {
  SDL_Window* window = SDL_GL_GetCurrentWindow();
  SDL_GL_DeleteContext(SDL_GL_GetCurrentContext());
  SDL_GL_CreateContext(window);
  graphics::contextLost();
}
