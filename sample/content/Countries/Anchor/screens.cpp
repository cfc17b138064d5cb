/*
 * Lists the anchor room, the supporters' ranking and the question asked before a gift. The room is
 * shown as it is, the ranking is laid over the home background, and the question is a pop that
 * opens over a PopStage with an empty callback.
 */
#include "Scenes/Countries/Anchor/WorldCupAnchorBuyPop.h"
#include "Scenes/Countries/Anchor/WorldCupAnchorMainLayer.h"
#include "Scenes/Countries/Anchor/WorldCupAnchorRankLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

void askForGift() { WorldCupAnchorBuyPop::show("是否花费100钻石送出火箭？", {}); }

const Screen anchorScreens[] = {{"anchor room", +[] { return make<WorldCupAnchorMainLayer>(); }},
                                {"anchor supporters", +[] { return overHomeGround(make<WorldCupAnchorRankLayer>(1)); }},
                                {"anchor gift question", &over<askForGift>}};

}  // namespace
