#pragma once
#include <span>

#include "engine/ui/widgets.h"

// Makes check boxes a choice of one: ticks the box with the tag, which a tap then cannot untick.
inline void tickOnly(std::span<CheckBox* const> boxes, int tag) {
  for (CheckBox* box : boxes) {
    box->setSelected(box->tag() == tag);
    box->setTouchable(box->tag() != tag);
  }
}
