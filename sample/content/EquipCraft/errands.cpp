/*
 * Gives the steps from ReinforceLayer to the identification confirm popup.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"EquipIdentifyConfirmPop", "ReinforceLayer, entry 9, rzzh, bigCard, equipment 1/tick, queding, idty_rand"},
}};
