#include "host/common/display.h"

#include <cmath>

#include "engine/scene/stage.h"

namespace {

// Returns where the stage's upper left corner is.
Vec cornerOf(const Display& display) {
  const int wide = static_cast<int>(stage::frame().width), high = static_cast<int>(stage::frame().height);
  return {static_cast<float>((display.width - wide) / 2),
          static_cast<float>((display.height - high) / 2 - display.raised)};
}

void show(const Display& display, int wide, int high) {
  const int above = (display.height - high) / 2;
  stage::moveFrame((display.width - wide) / 2, display.height - high - above + display.raised, wide, high);
}

}  // namespace

void Display::placeStage() const {
  const Size window = stage::window();
  const float wide = static_cast<float>(width), high = static_cast<float>(height);
  const float scale = std::min(wide / window.width, high / window.height);
  // The window's height is a whole number of points. If less than one point would remain as a black edge, the stage
  // fills that, too.
  const auto length = [&](int all, float points) {
    const int own = static_cast<int>(std::lround(points * scale));
    return static_cast<float>(all - own) <= std::max(scale, 1.0f) ? all : own;
  };
  show(*this, length(width, window.width), length(height, window.height));
}

void Display::raiseStage(int pixels) {
  if (std::exchange(raised, pixels) == pixels) return;
  const Size frame = stage::frame();
  show(*this, static_cast<int>(frame.width), static_cast<int>(frame.height));
}

Vec Display::toStage(Vec pixel) const {
  const Vec place = pixel - cornerOf(*this);
  return {place.x / stage::scale(), stage::window().height - place.y / stage::scale()};
}

Rect Display::toPixels(const Rect& area) const {
  const float scale = stage::scale();
  const Vec corner = cornerOf(*this);
  return {corner.x + area.x * scale, corner.y + (stage::window().height - area.y - area.height) * scale,
          area.width * scale, area.height * scale};
}

void Display::press(Vec pixel) const {
  const Vec place = toStage(pixel);
  const Size window = stage::window();
  // One point longer at both ends, since the window's height is rounded.
  const Rect stage{0, -1, window.width, window.height + 2};
  if (stage.contains(place)) touches::press(place);
}
