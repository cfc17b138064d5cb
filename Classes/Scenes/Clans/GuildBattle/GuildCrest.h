/*
 * Loads a crest and scales it to one common width, leaving the scale alone if loading fails.
 */
#pragma once
#include "engine/ui/widgets.h"

inline constexpr float kGuildCrestWidth = 46;
inline constexpr const char* kOpenSideCrest = "zx_un.png";

inline void showGuildCrest(ImageView& crest, std::string_view picture) {
  if (crest.load(picture)) crest.setScale(kGuildCrestWidth / crest.width());
}
