#pragma once
#include <string>

#include "host/common/display.h"

struct Pixels;
struct SDL_Window;

// A window with an OpenGL ES 2 context. A hidden one needs no display.
class GlWindow {
 public:
  GlWindow(int width, int height, bool hidden, const char* title = "");
  ~GlWindow();
  GlWindow(const GlWindow&) = delete;
  bool isOpen() const { return context_ != nullptr; }
  int width() const { return display_.width; }  // pixels
  int height() const { return display_.height; }
  void resized();
  void show();                  // shows what was drawn
  double frameSeconds() const;  // of the display on which the window is
  void setIcon(Pixels icon);
  void setTitle(const std::string& title);
  void press(int x, int y) const;   // puts a finger down at this position of the mouse
  Vec toStage(int x, int y) const;  // converts a position of the mouse to points of the window
  // Tells the system where the player types. It shows the choice of Chinese characters beside this area of the stage.
  void typeAt(const Rect& area) const;

 private:
  SDL_Window* window_ = nullptr;
  void* context_ = nullptr;
  Display display_;
};
