#pragma once
#include <string>

#include "host/common/display.h"

struct Pixels;
struct SDL_Window;

// A window with an OpenGL ES 2 context, or the same context without a display.
class GlWindow {
 public:
  GlWindow(int width, int height, bool hidden, const char* title = "");
  ~GlWindow();
  GlWindow(const GlWindow&) = delete;
  bool isOpen() const { return context_ != nullptr; }
  int width() const { return display_.width; }  // pixels
  int height() const { return display_.height; }
  void resized();
  void show();                  // what was drawn
  double frameSeconds() const;  // of its display
  void setIcon(Pixels icon);
  void setTitle(const std::string& title);
  void press(int x, int y) const;   // a finger at this mouse place
  Vec toStage(int x, int y) const;  // a mouse place in window points
  // The keyboard of Chinese signs shows its choice beside this area of the stage.
  void typeAt(const Rect& area) const;

 private:
  SDL_Window* window_ = nullptr;
  void* context_ = nullptr;
  Display display_;
};
