/*
 * Creates an SDL window with an OpenGL ES 2 context and maps mouse places to the stage. The
 * constructor reports a failure only through the log and isOpen(), so a caller has to ask isOpen()
 * before it draws.
 */
#include "host/common/window.h"

#include <SDL2/SDL.h>

#include "engine/base/log.h"
#include "engine/scene/stage.h"

GlWindow::GlWindow(int width, int height, bool hidden, const char* title) {
  // With a display, SDL chooses the driver.
  if (SDL_InitSubSystem(SDL_INIT_EVENTS) != 0 || SDL_VideoInit(hidden ? "offscreen" : nullptr) != 0) {
    logWarn("no window: %s", SDL_GetError());
    return;
  }
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 2);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
  SDL_GL_SetAttribute(SDL_GL_STENCIL_SIZE, 8);
  SDL_GL_SetAttribute(SDL_GL_ALPHA_SIZE, 8);
  // A window that is too tall shrinks to 40 less than the usable height and keeps its shape:
  // 640x1386 with 1040 usable becomes 461x1000.
  if (SDL_Rect room; !hidden && SDL_GetDisplayUsableBounds(0, &room) == 0 && room.h > 100 && height > room.h - 40) {
    width = width * (room.h - 40) / height;
    height = room.h - 40;
  }
  window_ = SDL_CreateWindow(title, SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width, height,
                             SDL_WINDOW_OPENGL | (hidden ? SDL_WINDOW_HIDDEN : SDL_WINDOW_ALLOW_HIGHDPI));
  if (window_) context_ = SDL_GL_CreateContext(window_);
  if (!context_) {
    logWarn("no OpenGL ES 2: %s", SDL_GetError());
    return;
  }
  // On a dense display this can exceed the window's size in points.
  SDL_GL_GetDrawableSize(window_, &width_, &height_);
  SDL_GL_SetSwapInterval(hidden ? 0 : 1);
}

GlWindow::~GlWindow() {
  if (context_) SDL_GL_DeleteContext(context_);
  if (window_) SDL_DestroyWindow(window_);
  SDL_VideoQuit();
  SDL_QuitSubSystem(SDL_INIT_EVENTS);
}

void GlWindow::show() { SDL_GL_SwapWindow(window_); }

Vec GlWindow::toStage(int x, int y) const {
  int wide = 1, high = 1;
  SDL_GetWindowSize(window_, &wide, &high);
  const Size stage = stage::window();
  // SDL counts y from the top, the stage from the bottom: with a window 500 high and a stage 1000
  // high, y = 100 becomes 1000 - 200 = 800.
  return {static_cast<float>(x) * stage.width / static_cast<float>(wide),
          stage.height - static_cast<float>(y) * stage.height / static_cast<float>(high)};
}
