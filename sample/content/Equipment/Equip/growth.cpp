/*
 * Names the equipment growth layers as screens: level-up, evolution, breakthrough, and growth with
 * no piece chosen.
 */
#include "Scenes/Equipment/Equip/EquipReinforceLayer.h"
#include "Scenes/Equipment/Equip/EquipTupoLayer.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

// Changes the club's own piece in place and returns its id, so the change outlasts the screen and
// each caller sets star and level again. If the club lacks the piece, nothing is changed but the
// id is still returned.
long long pieceToGrow(int star, int level) {
  constexpr long long kSocks = 9200000055;
  if (EquipmentInstanceVo* piece = user().equipmentDic.at(kSocks)) {
    piece->setInitStar(5);
    piece->setStar(star);
    piece->setLevel(level);
  }
  return kSocks;
}

const Screen equipmentLevelUp{
    "equipment level-up", +[] { return make<EquipReinforceLayer>(EquipReinforceLayer::kLevelUp, pieceToGrow(6, 42)); }};
const Screen equipmentEvolution{
    "equipment evolution", +[] { return make<EquipReinforceLayer>(EquipReinforceLayer::kEvolve, pieceToGrow(6, 42)); }};
const Screen equipmentUnchosen{"equipment growth without a piece", +[] { return make<EquipReinforceLayer>(); }};
const Screen equipmentBreakThrough{"equipment breakthrough", +[] { return make<EquipTupoLayer>(pieceToGrow(7, 70)); }};

}  // namespace
