#pragma once
#include "engine/draw/sprite.h"

class LineupView;
struct ShownTeam;

// Returns the crest of a team's club, scaled to this width. If there is no picture, the side's default crest is used.
Ref<Sprite> crestOf(const ShownTeam& side, bool home, float width);

// Shows a team's eleven on the pitch. They take no taps.
Ref<LineupView> pitchOf(const ShownTeam& side);
// Adds the team's name and crest above the pitch.
void addNameBoard(LineupView& pitch, const ShownTeam& side, bool home);
