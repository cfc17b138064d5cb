/*
 * Keeps a view of one table of layouts for the whole program; the array given to use() must
 * outlive it.
 */
#include "engine/ui/builtinlayout.h"

namespace {
constinit std::span<const BuiltInLayout> builtInLayouts;
}

void BuiltInLayout::use(std::span<const BuiltInLayout> layouts) { builtInLayouts = layouts; }

std::span<const BuiltInLayout> BuiltInLayout::all() { return builtInLayouts; }

const BuiltInLayout* BuiltInLayout::find(std::string_view name) {
  // Of equal names, the first wins.
  for (const BuiltInLayout& layout : builtInLayouts)
    if (layout.name == name) return &layout;
  return nullptr;
}
