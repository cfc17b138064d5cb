#pragma once
#include "engine/ui/widgets.h"

// Returns a board of any size. The corners of its picture are not stretched.
inline Ref<ImageView> makeFrame(Size size, const char* picture = "commonpop.png") {
  auto frame = make<ImageView>(picture);
  frame->setKeepsSize(true);
  frame->setNineSlice({13, 16, 413, 252});
  frame->setSize(size);
  return frame;
}
