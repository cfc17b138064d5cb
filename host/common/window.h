#pragma once
#include <string>

#include "engine/scene/geometry.h"

struct SDL_Window;

// A window with an OpenGL ES 2 context, or the same context without a display.
class GlWindow {
 public:
  GlWindow(int width, int height, bool hidden, const char* title = "");
  ~GlWindow();
  GlWindow(const GlWindow&) = delete;
  bool isOpen() const { return context_ != nullptr; }
  int width() const { return width_; }  // pixels
  int height() const { return height_; }
  void show();                      // what was drawn
  Vec toStage(int x, int y) const;  // a mouse place in window points

 private:
  SDL_Window* window_ = nullptr;
  void* context_ = nullptr;
  int width_ = 0, height_ = 0;
};
