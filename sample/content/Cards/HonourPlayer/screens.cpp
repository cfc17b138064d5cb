/*
 * Opens the honour hub, list, sale and binding through doors by name, and the bind preview
 * directly as a pop-up. The binding also gets a wish with its player and tab 1.
 */
#include "Control/Doors.h"
#include "Scenes/Cards/CardInfo/CardDoors.h"
#include "Scenes/Cards/HonourPlayer/HorPlayerYulanPop.h"
#include "Util/Team/UserData.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

constexpr long long kFirstHonour = 9100000001, kSquadStriker = 9000000010;

Ref<Layer> honourHub() { return makeScreen("HorPlayerLayer"); }
Ref<Layer> honourList() { return makeScreen("HorPlayerListLayer"); }
Ref<Layer> honourSale() { return makeScreen("HorPlayerSellListLayer"); }
Ref<Layer> honourBind() { return makeScreen("HorPlayerBindLayer", PlayerWish{.id = kFirstHonour, .tab = 1}); }

void showBindPreview() {
  const PlayerInstanceVo *squad = user().playerDic.at(kSquadStriker), *honour = user().honourCardDic.at(kFirstHonour);
  // A lookup that gives null is replaced by a default player, so the preview can be shown even
  // when the club lacks one of the two.
  Pop::show<HorPlayerYulanPop>(squad ? *squad : PlayerInstanceVo(), honour ? *honour : PlayerInstanceVo());
}

const Screen screens[] = {{"honour hub", &honourHub},
                          {"honour list", &honourList},
                          {"honour sale", &honourSale},
                          {"honour bind", &honourBind},
                          {"honour bind preview", &over<showBindPreview>}};

}  // namespace
