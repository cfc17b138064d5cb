// Until the drawing is there.
#include "engine/draw/canvas.h"
// The linker prefers an ordinary definition of the same function to a weak one, so these serve
// only where there is no other, and having both is no error.
#define LATER __attribute__((weak))
LATER void Canvas::begin(int, int, Size) {}
LATER void Canvas::end() {}
LATER void Canvas::clip(const Rect&) {}
LATER void Canvas::unclip() {}
LATER void Canvas::fill(const Rect&, Color) {}
LATER Canvas& graphics::canvas() {
  // Made at the first call; later calls return the same canvas.
  static Canvas canvas;
  return canvas;
}
#include "engine/draw/picture.h"
#include "engine/ui/editbox.h"
LATER void graphics::open(Device) {}
LATER void graphics::close() {}
LATER void graphics::contextLost() {}
// Writes no file, and tells the caller so.
LATER bool graphics::savePng(const std::string&) { return false; }
LATER void pictures::dropUnused() {}
LATER EditBox* keyboard::openFor() { return nullptr; }
LATER void keyboard::type(std::string_view) {}
LATER void keyboard::erase() {}
LATER void keyboard::confirm() {}
LATER void keyboard::dismiss() {}
