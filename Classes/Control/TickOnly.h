#pragma once
#include <span>

#include "engine/ui/widgets.h"

// Check boxes as a choice of one: the box with the tag is ticked, and cannot be unticked by a tap.
inline void tickOnly(std::span<CheckBox* const> boxes, int tag) {
  for (CheckBox* box : boxes) {
    box->setSelected(box->tag() == tag);
    box->setTouchable(box->tag() != tag);
  }
}
