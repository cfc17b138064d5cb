#pragma once
#include "host/common/window.h"

// The one window of the tests, without a display and large enough for all of them. It stays to the end, since closing
// it unloads the graphics driver.
inline GlWindow& glWindow() {
  static GlWindow& window = *new GlWindow(1280, 1920, true);
  return window;
}
