/*
 * Registers one screen, a list of kit pieces opened for the cloth id 6102.
 */
#include "Scenes/Squads/Cloth/ClothDebrisListLayer.h"
#include "sample/world/screen.h"

namespace {

Ref<ClothDebrisListLayer> kitPieces() {
  auto made = make<ClothDebrisListLayer>();
  made->setClothId(6102);
  return made;
}

const Screen pieceScreens[] = {{"kit pieces", &kitPieces}};

}  // namespace
