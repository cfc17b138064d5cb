#pragma once
#include "Model/Equipment/Equip/EquipmentModel.h"
#include "Model/Equipment/Gear/GearStore.h"
#include "Model/Equipment/Wardrobe/WardrobeModel.h"
#include "Scenes/Equipment/Gear/PlayerEquipListLayer.h"

// The differences between the squads whose equipment can be changed.
struct GearMode {
  int dataType;  // 1: the squad of the best world cup; 0: any other squad
  GearStore (*store)();
  bool (EquipmentModel::*wear)(long long playerId, long long eqId, Call<> done);
  bool (EquipmentModel::*unload)(long long eqId, Call<> done);  // null: pieces can only be replaced
  bool (WardrobeModel::*applySet)(int wardrobeId, long long playerId, Call<> done);
  Ref<Layer> (*picker)(const PlayerEquipListLayer::Wish& wish);
  // Whether the pieces are the club's own. Only these can be trained, may have to be loaded again, and are swapped
  // between two players. Only their changes bring the changed players in the response.
  bool ownPieces;
};

extern const GearMode kClubGear, kBestWorldCupGear;
