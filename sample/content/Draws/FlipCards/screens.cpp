#include "Control/Doors.h"
#include "Scenes/Draws/FlipCards/FlipJoyPops.h"
#include "Scenes/Draws/FlipCards/FlipRankLayer.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

Ref<Layer> drawPage(const char* door, int type) { return makeScreen(door, 5200 + type); }

const Screen drawScreens[] = {
    {"flip cards", +[] { return drawPage("ActivityFlipLayer", 39); }},
    {"flip ranks", +[] { return make<FlipRankLayer>(5239); }},
    {"flip eight cards", +[] { return drawPage("FlipJoyLayer", 96); }},
    {"flip eight awards", +[] { return make<FlipJoyAwardPop>(); }},
    {"flip necessities", +[] { return drawPage("NecessitiesLayer", 95); }},
    {"flip big wheel", +[] { return drawPage("ActivityDaZhuanPanLayer", 0); }},
};

}  // namespace
