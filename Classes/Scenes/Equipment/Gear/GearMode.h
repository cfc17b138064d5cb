#pragma once
#include "Model/Equipment/Equip/EquipmentModel.h"
#include "Model/Equipment/Gear/GearStore.h"
#include "Model/Equipment/Wardrobe/WardrobeModel.h"
#include "Scenes/Equipment/Gear/PlayerEquipListLayer.h"

// What differs between the squads whose equipment the manager changes.
struct GearMode {
  int dataType;  // the layer type of its fight spirits
  GearStore (*store)();
  bool (EquipmentModel::*wear)(long long playerId, long long eqId, Call<> done);
  bool (EquipmentModel::*unload)(long long eqId, Call<> done);  // none: pieces are only replaced
  bool (WardrobeModel::*applySet)(int wardrobeId, long long playerId, Call<> done);
  Ref<Layer> (*picker)(const PlayerEquipListLayer::Wish& wish);
  // The club's own pieces: they are trained, their list can be stale, two players swap them, and a change is answered
  // with its players.
  bool ownPieces;
};

extern const GearMode kClubGear, kBestWorldCupGear;
