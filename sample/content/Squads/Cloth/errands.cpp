#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"ClothNumberPop", "lineup001, kits, 顾长风"},
}};
