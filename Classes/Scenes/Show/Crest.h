#pragma once
#include "engine/draw/sprite.h"

struct MatchSide;

// The crest of a team's club, this wide. One without a picture has its side's.
Ref<Sprite> crestOf(const MatchSide& side, bool home, float width);
