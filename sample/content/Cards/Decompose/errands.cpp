/*
 * Gives the steps that bring up the decompose question.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"DecomposePop", "ReinforceLayer, entry 7, slot 1, picks>player 12/tick, queding, jieyue", "",
     sample::Account::Manager},
}};
