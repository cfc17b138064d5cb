/*
 * Pairs two green training classes with the taps that lead to each, in a club where green training
 * is open.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"GreenTrainingLayer", "match001, modes>GreenTrain001", "club.green.open = true"},
    {"GreenTrainingRank", "match001, modes>GreenTrain001, rank", "club.green.open = true"},
}};
