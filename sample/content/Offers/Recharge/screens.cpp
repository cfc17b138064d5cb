/*
 * Builds the recharge panels by name and number through rechargePanel, and opens the points pop
 * over a running stage.
 */
#include "Control/Doors.h"
#include "Scenes/Offers/Recharge/RechargeForGiftPop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

template <int type>
Ref<Layer> rechargePanel(const char* door) {
  // The base is added to the short type, so 2 gives 5202 and 98 gives 5298.
  return makeScreen(door, 5200 + type);
}

// The pop is given the running stage, so a stage must be running when this is called.
void openPointsPop() { RechargeForGiftPop::show({}, 9, 50, stage::running()); }

// The first two rows share type 2 and so number 5202; the name and the account tell them apart.
const Screen rechargeScreens[] = {
    {"recharge first", +[] { return rechargePanel<2>("ActivityNewShouChongLayer"); }, sample::Account::Manager},
    {"recharge first, older", +[] { return rechargePanel<2>("ActivityShouChongLayer"); }},
    {"recharge single", +[] { return rechargePanel<54>("ActivitySingleRechargeLayer"); }},
    {"recharge chain", +[] { return rechargePanel<61>("ChainRechargeLayer"); }},
    {"recharge ranking", +[] { return rechargePanel<19>("ActivityChongxiaoLayer19"); }},
    {"recharge spending ranking", +[] { return rechargePanel<20>("ActivityChongxiaoLayer20"); }},
    {"recharge spending", +[] { return rechargePanel<49>("DirectCostLayer"); }},
    {"recharge gathering", +[] { return rechargePanel<62>("OnTimeGatherLayer"); }},
    {"recharge points", +[] { return rechargePanel<98>("RechargeForGiftLayer"); }},
    {"recharge points pop", &over<openPointsPop>}};

}  // namespace
