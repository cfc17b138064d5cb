#pragma once
#include "engine/scene/geometry.h"

// What the host draws to, in pixels from its upper left corner. The stage lies in its middle, with black beside it.
struct Display {
  int width = 0, height = 0;
  int raised = 0;  // by which the stage stands higher

  void placeStage() const;  // as large as fits; it keeps its shape
  void raiseStage(int pixels);
  Vec toStage(Vec pixel) const;
  Rect toPixels(const Rect& area) const;
  void press(Vec pixel) const;  // beside the stage it hits nothing
};
