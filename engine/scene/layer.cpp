/*
 * Gives layers and scenes the window's size when they are made, and paints a colour layer's own
 * area.
 */
#include "engine/scene/layer.h"

#include "engine/draw/canvas.h"
#include "engine/scene/stage.h"
#include "engine/scene/taps.h"

Layer::Layer() { setSize(stage::window()); }

void Layer::setPlacedByAnchor(bool placed) {
  placedByAnchor_ = placed;
  changedPlace();
}

ColorLayer::ColorLayer(Color color) {
  setColor(color);
  // Needed separately, because setColor() keeps the old opacity.
  setOpacity(color.a);
}
ColorLayer::ColorLayer(Color color, float width, float height) : ColorLayer(color) { setSize(width, height); }

void ColorLayer::draw(Canvas& canvas) {
  Color shown = color();
  // Includes the opacity that the parent passes on; at 0, nothing is filled or reported as shade.
  shown.a = static_cast<uint8_t>(drawnOpacity());
  if (!shown.a) return;
  canvas.fill({0, 0, width(), height()}, shown);
  if (takesTouches()) taps::shadeDrawn(*this);
}

Scene::Scene() { setSize(stage::window()); }
