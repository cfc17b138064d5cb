/*
 * Shows the infirmary and its pops, two of them after injureSome has wounded starters in the
 * shared user data. Those wounds are written before the layer is made, and they stay in the user
 * data afterwards.
 */
#include "Base/Texts.h"
#include "Scenes/Grounds/Infirmary/InfirmaryLayer.h"
#include "Scenes/Grounds/Infirmary/InfirmaryPlayerCurePop.h"
#include "Scenes/Grounds/Infirmary/InfirmaryPlayerListLayer.h"
#include "Scenes/Grounds/Infirmary/Injuries.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// Injures some starters, and returns the id of the first one.
long long injureSome(int count) {
  // The count is taken from position 5 upwards, so 7 covers positions 5 to 11. Each of them must
  // hold a player, because the result is dereferenced at once.
  for (int position = 5; position < 5 + count; ++position) {
    PlayerInstanceVo& player = *user().playerBattleDic.at(position);
    // Odd positions get wound 2 and even ones wound 1, so a longer list shows both kinds.
    player.setWound(1 + position % 2);
    // Injury times lie 9000 apart: position 5 gets the server time itself, position 7 gets 18000
    // more.
    player.setInjuryTime(SchedulerUtil::getInstance()->serverTime + (position - 5) * 9000);
  }
  return user().playerBattleDic.at(5)->getId();
}

Ref<InfirmaryLayer> fullInfirmary() {
  injureSome(1);
  return make<InfirmaryLayer>();
}

// The starters are injured while the arguments are worked out, so the list finds them wounded when
// it is constructed.
Ref<Layer> injuredList() { return overHomeGround(make<InfirmaryPlayerListLayer>(injureSome(7), 0, Call<long long>())); }

void openDischargePop() {
  InfirmaryPlayerCurePop::show({}, texts::infirmary("cureplayertip2", "皮特森"), texts::infirmary("cureplayertip3"));
}

const Screen infirmaryScreens[] = {
    {"infirmary", &fullInfirmary},
    {"infirmary with a free bed", +[] { return make<InfirmaryLayer>(); }, sample::Account::Manager},
    {"infirmary list", &injuredList},
    {"infirmary discharge", &over<openDischargePop>}};

}  // namespace
