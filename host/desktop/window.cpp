#include "host/desktop/window.h"

#include <SDL2/SDL.h>

#include <cmath>

#include "engine/base/log.h"
#include "engine/draw/picture.h"
#include "engine/scene/stage.h"

GlWindow::GlWindow(int width, int height, bool hidden, const char* title) {
  SDL_SetHint(SDL_HINT_IME_INTERNAL_EDITING, "1");  // signs that are still being put together show in their own window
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
  if (SDL_Rect room; !hidden && SDL_GetDisplayUsableBounds(0, &room) == 0 && room.h > 100 && height > room.h - 40) {
    width = width * (room.h - 40) / height;
    height = room.h - 40;
  }
  window_ = SDL_CreateWindow(
      title, SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width, height,
      SDL_WINDOW_OPENGL | (hidden ? SDL_WINDOW_HIDDEN : SDL_WINDOW_ALLOW_HIGHDPI | SDL_WINDOW_RESIZABLE));
  if (window_) context_ = SDL_GL_CreateContext(window_);
  if (!context_) {
    logWarn("no OpenGL ES 2: %s", SDL_GetError());
    return;
  }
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

double GlWindow::frameSeconds() const {
  SDL_DisplayMode mode{};
  SDL_GetCurrentDisplayMode(SDL_GetWindowDisplayIndex(window_), &mode);
  return 1.0 / (mode.refresh_rate > 0 ? mode.refresh_rate : 60);
}

void GlWindow::setIcon(Pixels icon) {
  SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormatFrom(icon.bytes.data(), icon.width, icon.height, 32,
                                                            icon.width * 4, SDL_PIXELFORMAT_RGBA32);
  SDL_SetWindowIcon(window_, surface);
  SDL_FreeSurface(surface);
}

void GlWindow::setTitle(const std::string& title) { SDL_SetWindowTitle(window_, title.c_str()); }

void GlWindow::resized() {
  int wide = 0, high = 0;
  SDL_GL_GetDrawableSize(window_, &wide, &high);
  const Size stage = stage::window();
  const float scale = std::min(static_cast<float>(wide) / stage.width, static_cast<float>(high) / stage.height);
  width_ = static_cast<int>(std::lround(stage.width * scale));
  height_ = static_cast<int>(std::lround(stage.height * scale));
  left_ = (wide - width_) / 2, low_ = (high - height_) / 2;
  stage::moveFrame(left_, low_, width_, height_);
}

// Pixels of what is drawn for each unit in which the system counts the window's places.
static float density(SDL_Window* window) {
  int wide = 1, high = 1, pixels = 1;
  SDL_GetWindowSize(window, &wide, &high);
  SDL_GL_GetDrawableSize(window, &pixels, &high);
  return static_cast<float>(pixels) / static_cast<float>(std::max(wide, 1));
}

Vec GlWindow::toStage(int x, int y) const {
  const float more = density(window_), scale = stage::scale();
  return {(static_cast<float>(x) * more - static_cast<float>(left_)) / scale,
          stage::window().height - (static_cast<float>(y) * more - static_cast<float>(low_)) / scale};
}

void GlWindow::typeAt(const Rect& area) const {
  const float less = stage::scale() / density(window_);
  const auto units = [&](float points) { return static_cast<int>(points * less); };
  const SDL_Rect place{units(area.x), units(stage::window().height - area.y - area.height), units(area.width),
                       units(area.height)};
  SDL_SetTextInputRect(&place);
}
