#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"NewTransferShowPop",
     "ReinforceLayer, entry 4, source, picks>player 30/tick, queding, "
     "target, player 1/tick, queding, btn_yulang"},
    {"NewTransferEquipShowPop",
     "ReinforceLayer, entry 4, zbcc, source, equipment 1/tick, queding, bg3/btn1, btn_yulang"},
    {"NewTransferEquipInfo",
     "ReinforceLayer, entry 4, zbcc, source, equipment 1/tick, queding, bg3/btn1, btn_yulang, target after"},
}};
static const sample::NoWay kNoWay{{"TransferPanel"}, "the older transfer: no tab of the training leads to it"};
