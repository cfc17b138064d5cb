#pragma once
#include "engine/scene/geometry.h"

// The area that the host draws to, in pixels from its upper left corner. The stage is in its middle, with black edges.
struct Display {
  int width = 0, height = 0;
  int raised = 0;  // by how much the stage is moved up

  void placeStage() const;  // makes the stage as large as fits, and keeps its shape
  void raiseStage(int pixels);
  Vec toStage(Vec pixel) const;
  Rect toPixels(const Rect& area) const;
  void press(Vec pixel) const;  // has no effect outside the stage
};
