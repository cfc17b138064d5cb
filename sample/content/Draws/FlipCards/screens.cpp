/*
 * Names the flip draws, their rankings and their award popups as screens. Pages are opened by door
 * name with an activity number, and four helpers open the same gift popup through its different
 * show functions with differing numbers of sample goods.
 */
#include "Control/Doors.h"
#include "Scenes/Draws/FlipCards/FlipJoyPops.h"
#include "Scenes/Draws/FlipCards/FlipRankLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

// The type is added to 5200, so 39 becomes 5239, the number the rankings are also built with, and
// 0 stays 5200.
Ref<Layer> drawPage(const char* door, int type) { return makeScreen(door, 5200 + type); }

void openGift() { FlipJoyGetPop::show("恭喜获得今天的必需品", sampleItems(2)); }
void openWonCards() { FlipJoyGetPop::show("", sampleItems(7)); }
void openGiftFromEgg() { FlipJoyGetPop::showWithType(sampleItems(5), 9); }
void openGiftToLookAt() { FlipJoyGetPop::showProperty("礼包内容", sampleItems(4), nullptr, true); }

const Screen drawScreens[] = {
    {"flip gift", &over<openGift>},
    {"flip gift of many", &over<openWonCards>},
    {"flip gift from an egg", &over<openGiftFromEgg>},
    {"flip gift to look at", &over<openGiftToLookAt>},
    {"flip cards", +[] { return drawPage("ActivityFlipLayer", 39); }},
    {"flip ranks", +[] { return make<FlipRankLayer>(5239); }},
    {"flip eight cards", +[] { return drawPage("FlipJoyLayer", 96); }},
    {"flip eight awards", +[] { return make<FlipJoyAwardPop>(); }},
    {"flip necessities", +[] { return drawPage("NecessitiesLayer", 95); }},
    {"flip big wheel", +[] { return drawPage("ActivityDaZhuanPanLayer", 0); }},
};

}  // namespace
