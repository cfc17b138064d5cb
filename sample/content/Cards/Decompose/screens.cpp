/*
 * Shows the decompose layer with pieces already chosen on its player or equipment tab, and the
 * question by itself.
 */
#include "Base/Texts.h"
#include "Scenes/Cards/Decompose/DecomposeLayer.h"
#include "Scenes/Cards/Decompose/DecomposePop.h"
#include "Scenes/Common/Pages/SlotsPanel.h"
#include "sample/world/screen.h"

namespace {

Ref<DecomposeLayer> filled(int tab, const SlotsPanel::Ids& ids) {
  auto screen = make<DecomposeLayer>(tab);
  // The tab given to the layer also picks the page here, so the ids must be of its kind: players
  // for kPlayers, equipment for kEquipment.
  screen->page<SlotsPanel>(tab)->choose(ids);
  return screen;
}

const Screen decomposeScreens[] = {
    {"decompose players",
     +[] {
       return filled(DecomposeLayer::kPlayers, {9000000018, 9000000020, 9000000034, 9000000040});
     }},
    {"decompose equipment",
     +[] {
       return filled(DecomposeLayer::kEquipment, {9200000065, 9200000066, 9200000068});
     }},
    {"decompose question", +[] { return make<DecomposePop>(texts::popup("decompose"), PopCallback()); }}};

}  // namespace
