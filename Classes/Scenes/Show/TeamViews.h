#pragma once
#include "engine/draw/sprite.h"

class LineupView;
struct ShownTeam;

// The crest of a team's club, this wide. One without a picture has its side's.
Ref<Sprite> crestOf(const ShownTeam& side, bool home, float width);

// A team's eleven on the pitch, to look at. Its crest and name stand above it, and need this height.
Ref<LineupView> pitchOf(const ShownTeam& side, bool home);
constexpr float kNameHeight = 125;
