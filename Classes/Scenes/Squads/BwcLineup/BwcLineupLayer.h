#pragma once
#include "Scenes/Squads/Cloth/ClothLayer.h"
#include "Scenes/Squads/Lineup/SquadEditor.h"

extern const SquadMode kBwcMode;
extern const KitMode kBwcKits;

// The lineup for the best world cup.
struct BwcLineupLayer : SquadEditor {
  BwcLineupLayer() : SquadEditor(kBwcMode) {}
};

struct BwcClothLayer : ClothLayer {
  BwcClothLayer() : ClothLayer(kBwcKits) {}
};
