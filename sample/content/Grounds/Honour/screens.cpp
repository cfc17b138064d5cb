/*
 * Offers five honour screens by name, each with the address of a small factory function. A layer
 * is made when its factory is called, not when the table is built, and four of the factories need
 * nothing beyond the constructor.
 */
#include "Scenes/Grounds/Honour/BadgeHonourLayer.h"
#include "Scenes/Grounds/Honour/CommonHonourLayer.h"
#include "Scenes/Grounds/Honour/HonourHistorySeasonLayer.h"
#include "Scenes/Grounds/Honour/HonourSetPlayerLayer.h"
#include "Scenes/Grounds/Honour/LegendPalaceLayer.h"
#include "sample/world/screen.h"

namespace {

Ref<CommonHonourLayer> hall() {
  auto made = make<CommonHonourLayer>();
  // The hall takes its subject in this second step, so the call has to come before the layer is
  // handed out.
  made->setFriendUidOrSelf("", true);
  return made;
}
Ref<BadgeHonourLayer> badges() { return make<BadgeHonourLayer>(); }
Ref<HonourHistorySeasonLayer> seasons() { return make<HonourHistorySeasonLayer>(7); }
Ref<HonourSetPlayerLayer> homePlayer() { return make<HonourSetPlayerLayer>(0); }
Ref<LegendPalaceLayer> legends() { return make<LegendPalaceLayer>(); }

const Screen screens[] = {{"honour hall", &hall},
                          {"badges", &badges},
                          {"past seasons", &seasons},
                          {"home player", &homePlayer},
                          {"legend palace", &legends}};

}  // namespace
