#pragma once
#include "Scenes/Squads/Cloth/ClothLayer.h"
#include "Scenes/Squads/Lineup/SquadEditor.h"

extern const SquadMode kClanMode;
extern const KitMode kClanKits;

// The lineup that a member fields for the clan. Before opening it, ask the server whether it may be changed now.
struct ClanLineupLayer : SquadEditor {
  ClanLineupLayer() : SquadEditor(kClanMode) {}
};

struct ClanClothLayer : ClothLayer {
  ClanClothLayer() : ClothLayer(kClanKits) {}
};
