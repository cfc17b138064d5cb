/*
 * Opens an SDL window with an OpenGL ES 2 context and converts between three measures: window
 * units, in which SDL gives the mouse, pixels of the drawable area, and the stage. Positions go
 * from units through density() to pixels and then through Display to the stage; typeAt() goes the
 * other way. After a change of size, resized() must run before further conversions, since Display
 * keeps the size in pixels.
 */
#include "host/desktop/window.h"

#include <SDL2/SDL.h>

#include "engine/base/log.h"
#include "engine/draw/picture.h"

// A failure is logged and leaves context_ null, so callers must ask isOpen() before they draw.
GlWindow::GlWindow(int width, int height, bool hidden, const char* title) {
  // The system shows characters that are still being composed in a window of its own.
  SDL_SetHint(SDL_HINT_IME_INTERNAL_EDITING, "1");
  // For a visible window SDL chooses the driver.
  if (SDL_InitSubSystem(SDL_INIT_EVENTS) != 0 || SDL_VideoInit(hidden ? "offscreen" : nullptr) != 0) {
    logWarn("no window: %s", SDL_GetError());
    return;
  }
  // SDL uses these attributes when it creates the window and the context, so they must be set
  // first.
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 2);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
  SDL_GL_SetAttribute(SDL_GL_STENCIL_SIZE, 8);
  SDL_GL_SetAttribute(SDL_GL_ALPHA_SIZE, 8);
  if (SDL_Rect room; !hidden && SDL_GetDisplayUsableBounds(0, &room) == 0 && room.h > 100 && height > room.h - 40) {
    // The width is scaled first, while height still has its old value. With 1040 usable units, 640
    // x 1386 becomes 461 x 1000.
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
  SDL_GL_GetDrawableSize(window_, &display_.width, &display_.height);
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
  // SDL gives a rate of 0 when it is unknown; 60 then stands in and prevents a division by zero.
  return 1.0 / (mode.refresh_rate > 0 ? mode.refresh_rate : 60);
}

void GlWindow::setIcon(Pixels icon) {
  // The surface uses the icon's bytes without copying them, so it must be freed before icon goes
  // out of scope.
  SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormatFrom(icon.bytes.data(), icon.width, icon.height, 32,
                                                            icon.width * 4, SDL_PIXELFORMAT_RGBA32);
  SDL_SetWindowIcon(window_, surface);
  SDL_FreeSurface(surface);
}

void GlWindow::setTitle(const std::string& title) { SDL_SetWindowTitle(window_, title.c_str()); }

void GlWindow::resized() {
  SDL_GL_GetDrawableSize(window_, &display_.width, &display_.height);
  display_.placeStage();
}

// Returns the number of pixels for each unit of the window's coordinates; the two differ on some displays.
static float density(SDL_Window* window) {
  int wide = 1, high = 1, pixels = 1;
  SDL_GetWindowSize(window, &wide, &high);
  // This overwrites high, as only the widths are compared: 1280 pixels over 640 units give 2.
  SDL_GL_GetDrawableSize(window, &pixels, &high);
  return static_cast<float>(pixels) / static_cast<float>(std::max(wide, 1));
}

static Vec pixelAt(SDL_Window* window, int x, int y) {
  return Vec{static_cast<float>(x), static_cast<float>(y)} * density(window);
}

void GlWindow::press(int x, int y) const { display_.press(pixelAt(window_, x, y)); }
Vec GlWindow::toStage(int x, int y) const { return display_.toStage(pixelAt(window_, x, y)); }

void GlWindow::typeAt(const Rect& area) const {
  const Rect pixels = display_.toPixels(area);
  const auto units = [less = 1 / density(window_)](float length) { return static_cast<int>(length * less); };
  const SDL_Rect place{units(pixels.x), units(pixels.y), units(pixels.width), units(pixels.height)};
  SDL_SetTextInputRect(&place);
}
