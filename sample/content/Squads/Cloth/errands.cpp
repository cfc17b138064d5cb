/*
 * Gives the routes to two kit pop-ups, and the reason why one layer has none.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"ClothEvlovePop", "lineup001, kits, xzqy, wdqyg, kit 6002, evolve", "", sample::Account::Manager},
    {"ClothNumberPop", "lineup001, kits, 顾长风"},
}};

static const sample::NoWay kNoWay{{"ClothPropLayer"}, "the labels of the kit hub only show their bonus"};
