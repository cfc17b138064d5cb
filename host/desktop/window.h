#pragma once
#include <string>

#include "engine/scene/geometry.h"

struct Pixels;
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
  void resized();               // the stage keeps its shape, with black beside it
  void show();                  // what was drawn
  double frameSeconds() const;  // of its display
  void setIcon(Pixels icon);
  void setTitle(const std::string& title);
  Vec toStage(int x, int y) const;  // a mouse place in window points
  // The keyboard of Chinese signs shows its choice beside this area of the stage.
  void typeAt(const Rect& area) const;

 private:
  SDL_Window* window_ = nullptr;
  void* context_ = nullptr;
  int width_ = 0, height_ = 0, left_ = 0, low_ = 0;  // of the stage in it, when it has been resized
};
