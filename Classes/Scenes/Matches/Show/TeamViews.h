#pragma once
#include "engine/draw/sprite.h"

class LineupView;
struct ShownTeam;

// The crest of a team's club, this wide. One without a picture has its side's.
Ref<Sprite> crestOf(const ShownTeam& side, bool home, float width);

// A team's eleven on the pitch, to look at.
Ref<LineupView> pitchOf(const ShownTeam& side);
void addNameBoard(LineupView& pitch, const ShownTeam& side, bool home);  // above it, with the crest
