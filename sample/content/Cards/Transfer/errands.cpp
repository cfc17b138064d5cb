#include "sample/tour/errands.h"

// Only upgraded equipment can be turned back. These boots are the first in the list.
static constexpr const char* kUpgradedBoots = "gain{{type = EQUIPMENT, id = 4127}}";

static const sample::Errands kErrands{{
    {"NewTransferShowPop",
     "ReinforceLayer, entry 4, source, picks>player 30/tick, queding, "
     "target, player 1/tick, queding, btn_yulang"},
    {"NewTransferEquipShowPop",
     "ReinforceLayer, entry 4, zbcc, source, equipment 1/tick, queding, bg3/btn1, btn_yulang", kUpgradedBoots},
    {"NewTransferEquipInfo",
     "ReinforceLayer, entry 4, zbcc, source, equipment 1/tick, queding, bg3/btn1, btn_yulang, target after",
     kUpgradedBoots},
}};
static const sample::NoWay kNoWay{{"TransferPanel"}, "the older transfer: no tab of the training leads to it"};
