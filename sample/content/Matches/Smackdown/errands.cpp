/*
 * Names four smackdown screens that have no route, with the reason.
 */
#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{{"SmackdownLayer", "SmackdownAwardLayer", "SmackdownAwardPop", "SmackdownRankPop"},
                                  "no hub or activity offers the smackdown"};
