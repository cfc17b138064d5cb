#pragma once
#include "engine/base/text.h"
#include "engine/scene/actions.h"
#include "engine/ui/widgets.h"

// Helpers of the academy's screens and pops for the widgets of their layouts.
namespace teens {

inline constexpr Color kRed{255, 0, 0}, kReached{4, 235, 14};

// Loads a button's pictures, since the layouts of pops lack the pictures that the whole game shares.
inline Button* dress(Widget& root, const char* button, const char* pictures) {
  auto* found = root.get<Button>(button);
  const std::string normal = formatted("%s_1t.png", pictures);
  found->load(normal, formatted("%s_2t.png", pictures), normal);
  return found;
}

inline void dressBoards(Widget& root, const char* back = "bg1", const char* well = "bg2",
                        const char* title = "bg_title") {
  root.get<ImageView>(back)->load("awaed_pop1.png");
  root.get<ImageView>(well)->load("awaed_pop2.png");
  root.get<ImageView>(title)->load("awaed_popTitle.png");
}

}  // namespace teens
