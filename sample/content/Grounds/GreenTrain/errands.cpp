#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"GreenTrainingLayer", "match001, GreenTrain001", "club.green.open = true"},
    {"GreenTrainingRank", "match001, GreenTrain001, rank", "club.green.open = true"},
}};
