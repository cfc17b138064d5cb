// Until the drawing is there.
#include "engine/draw/canvas.h"
#define LATER __attribute__((weak))
LATER void Canvas::begin(int, int, Size) {}
LATER void Canvas::end() {}
LATER void Canvas::clip(const Rect&) {}
LATER void Canvas::unclip() {}
LATER void Canvas::fill(const Rect&, Color) {}
LATER Canvas& graphics::canvas() {
  static Canvas canvas;
  return canvas;
}
